namespace ZarnGame.Client;

/// <summary>The places for other features' widgets, each an object of that name in the lobby's template.</summary>
public enum LobbyPlace
{
    /// <summary>832 x 186, bottom left.</summary>
    ChestSlots,

    /// <summary>334 x 82, left of the battle button.</summary>
    MiniMap,

    /// <summary>334 x 74, under the mini-map.</summary>
    Challenge,

    /// <summary>460 x 178, bottom right.</summary>
    BattleButton,

    /// <summary>104 x 104, left of the right column of buttons.</summary>
    Knockout,
}
