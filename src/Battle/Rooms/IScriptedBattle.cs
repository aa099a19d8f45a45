namespace ZarnGame.Battle;

/// <summary>A fight whose current step may allow the player only certain inputs.</summary>
public interface IScriptedBattle
{
    /// <summary>The step that counts allows only what <see cref="CurrentForceActionList"/> lists.</summary>
    bool GetIsForceAction { get; }

    List<ForcePIAction>? CurrentForceActionList { get; }

    /// <summary>Ids of the cards that may be played from the hand.</summary>
    List<int> CurrentForceHandCard { get; }

    /// <summary>Ids of the cards found on the road that may be played.</summary>
    List<int> CurrentForceSlotCard { get; }

    List<MapSlotCoordinate> CurrentForceSlot { get; }
}
