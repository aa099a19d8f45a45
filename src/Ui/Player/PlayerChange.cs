namespace ZarnGame.Ui;

/// <summary>Which of the player's records have changed; see <see cref="ClientDataController.Changed"/>.</summary>
[Flags]
public enum PlayerChange
{
    /// <summary>Name, introduction, portrait, level and rating.</summary>
    Profile = 1,
    Cards = 2,
    Decks = 4,
    Chests = 8,
    Missions = 16,
    Flags = 32,

    /// <summary>Backpack items and account buffs.</summary>
    Items = 64,
    Shops = 128,
    /// <summary>Friends, their status and unread marks, and invitations.</summary>
    Friends = 1 << 16,
    Mail = 1 << 17,
    Union = 1 << 14,
    All = ~0,
}
