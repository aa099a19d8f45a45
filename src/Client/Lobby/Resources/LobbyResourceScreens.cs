using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Connects the resource bar to the logged-in player and to the bars that rewards fly to.</summary>
internal sealed class LobbyResourceScreens : IResourceScreens
{
    /// <summary>A level that the player has reached and not been congratulated on; 0 if there is none.</summary>
    private int risenTo;

    public PlayerDBEntity Player => ClientDataController.Instance.fromServerData.playerData.playerDBEntity ?? new();

    public bool IsTicketShopOpen => TicketCounter != null;

    public float FlightGapTime { get; private set; }

    private static PlayerLevelUpExcelManager Levels => PlayerLevelUpExcelManager.Instance;

    /// <summary>All that the player has ever earned.</summary>
    private int Experience => Levels.GetCulmulatedExp(Player.AccountLevel, Player.AccountExp);

    private static PortraitAndLevelBar PortraitBar => Screens.GetPanel<PortraitAndLevelBar>(EUIPanelType.Bar);

    private static BackPackBar BackpackBar => Screens.GetPanel<BackPackBar>(EUIPanelType.Bar);

    private static Transform? TicketCounter => LobbyFeatures.All.Select(static feature => feature.TicketCounter).FirstOrDefault(static place => place != null);

    public void Fly(RewardFlight flight)
    {
        var (reward, from, to) = flight;
        if (reward.rewardType == FinalRewardType.Experience && Levels.GetLvExpFromCul(Experience - reward.quantity).Level < Player.AccountLevel)
            risenTo = Player.AccountLevel;
        var icons = DisplayerHandler.Instance.CreateConvergenceEffect2(
            reward.quantity, from, to, reward.rewardType, flight.WhenReached, flight.WhenOver, overrideSprite: flight.Picture, overrideTrailMat: flight.Trail);
        if (flight.Bar is { } bar) bar.FadeIn(() => icons != null);
        FlightGapTime = icons != null ? icons.GetGapTime() : 0;
        if (icons != null) return;
        flight.WhenReached?.Invoke();
        flight.WhenOver?.Invoke();
    }

    public Vector3 Open(RewardPlace place, out BorrowedBar? bar)
    {
        bar = BarOf(place);
        if (bar is null) return TicketCounter!.Position;
        if (!bar.IsOpen || !bar.IsLent && bar is not PortraitAndLevelBar { isOnMain: true }) bar.Show();

        if (bar is PortraitAndLevelBar portrait)
        {
            portrait.Init();
            return (place == RewardPlace.Experience ? portrait.playerExp.expImg : portrait.portraitImage).Transform.Position;
        }
        var buttons = (BackPackBar)bar;
        buttons.Init(place == RewardPlace.BackpackButton, place == RewardPlace.HeroButton, place == RewardPlace.ShopButton);
        var button = place == RewardPlace.BackpackButton ? buttons.backpackBtn : place == RewardPlace.HeroButton ? buttons.heroBtn : buttons.shopBtn;
        return button.Transform.Position;
    }

    public void Close(RewardPlace place)
    {
        // The bar may be gone before its strip has risen to the new level.
        if (place == RewardPlace.Experience) ShowLevelUp(Player.AccountLevel);
    }

    public void Receive(RewardPlace place, int quantity)
    {
        if (place == RewardPlace.Experience)
        {
            // The flight was the delay: the strip rises as the icons arrive.
            PortraitBar.playerExp.DelayTime = 0;
            // A refresh during the flight already shows the new experience.
            PortraitBar.playerExp.GetExp(Math.Clamp(Experience - PortraitBar.playerExp.TargetExperience, 0, quantity));
        }
        else ClientDataController.Instance.NotifyChanged(PlayerChange.Items);
    }

    public void RefreshLevel() => PortraitBar.UpdateLevel(Player);

    public void ShowLevelUp(int level)
    {
        if (risenTo == 0) return;
        risenTo = 0;
        foreach (var feature in LobbyFeatures.All) feature.OnLevelUp(level);
    }

    private static BorrowedBar? BarOf(RewardPlace place) => place switch
    {
        RewardPlace.ShopTickets => null,
        RewardPlace.Portrait or RewardPlace.Experience => PortraitBar,
        _ => BackpackBar,
    };
}
