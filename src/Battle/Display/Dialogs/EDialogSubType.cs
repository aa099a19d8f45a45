namespace ZarnGame.Battle;

/// <summary>What a bubble over a player can show.</summary>
public enum EDialogSubType
{
    Thinking = 1,
    Emoji = 2,
}
