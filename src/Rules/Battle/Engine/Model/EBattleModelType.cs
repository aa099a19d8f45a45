namespace ZarnGame;

public enum EBattleModelType
{
    /// <summary>What the rules see: changed the moment an action is enqueued.</summary>
    Data = 0,
    /// <summary>What a player sees: changed when the action is shown.</summary>
    Runtime = 1,
}
