namespace ZarnGame.Client;

/// <summary>What the names of sprites begin with, in the order in which a new player gets to see them. All others come after these.</summary>
internal static class FirstSprites
{
    /// <summary>The start waits for these: it leads to the name entry or, after an update, to the lobby.</summary>
    public static readonly string[] NameEntryAndLobby =
    [
        "Sprite/Start/", "Sprite/Results/Pedestal", "Sprite/Lobby/", "Sprite/MapInMain/metaV2", "Sprite/DeckUI/HeroGround", "Sprite/Interface/Locked",
        "Sprite/Knockout/ButtonGlow", "Sprite/Consumable/MasterKey", "Sprite/ChestSprite/Crown",
    ];

    /// <summary>Drawn while the player chooses a name and listens.</summary>
    public static readonly string[] Battle =
    [
        "Sprite/Map/Island_metaV2", "Sprite/VsChar/", "Sprite/Results/", "Texture/Tile/", "Sprite/Battle/", "Sprite/BattleScreen/", "Sprite/AttrIcon/",
        "Sprite/Number/Green/", "Sprite/TurnStart/", "Sprite/Emoji/", "Sprite/Tutorial/", "Sprite/ChestSprite/", "Sprite/NewCard/", "Sprite/Stage/",
    ];
}
