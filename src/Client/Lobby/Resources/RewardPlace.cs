namespace ZarnGame.Client;

/// <summary>Where rewards fly to that are no currency.</summary>
public enum RewardPlace
{
    /// <summary>Buttons of the backpack bar.</summary>
    BackpackButton,
    HeroButton,
    ShopButton,

    /// <summary>Parts of the portrait bar.</summary>
    Portrait,
    Experience,

    /// <summary>The count of tickets on the shop's own page.</summary>
    ShopTickets,
}
