/*
 * Keeps the rating and ticket count on display apart from the player's real ones, so that gains
 * can be animated after they have been booked. RefreshStanding lowers or keeps the displayed
 * values, and ShowGains then plays the difference and catches up. The mini-map drives the rest:
 * its LevelShown event redraws the sky, the unlocks and the gift for the level that it shows.
 */
using Engine;

namespace ZarnGame.Client;

// The party rating, the tickets, and what the next party level unlocks and gives.
public partial class MultiplayerMatchMakingPanel
{
    public int MaxSpwanUnlockCardCount = 3;

    [Part] private Image sky = null!;
    [Part] private MultiplayerMiniMap miniMap = null!;
    [Part] private ArenaUnlockRow nextUnlocks = null!;
    [Part] private SceneObject showIfReachMaxLevel = null!;
    [Part] private UI_ScrollingNumber gachaText = null!;
    [Part] private Transform gachaTicketPosition = null!;
    [Part] private RectTransform ticketBar = null!;
    [Part] private SceneObject levelUpGift = null!;
    [Part] private MultiplayerArenaLevelupRewardUI rewardPattern = null!;
    [NotCopied] private readonly List<MultiplayerArenaLevelupRewardUI> rewardWidgets = [];
    [NotCopied] private int? shownElo;
    [NotCopied] private int? currentDisplayTicketAmount;

    private static int Tickets => Player.playerItems.GetValueOrDefault(GameDefinitions.Instance.MULTI_PVP_REWARD_ITEM)?.itemNum ?? 0;

    public void OnClick_ArenaInfo() => ArenaInfoPanel.Open(EArenaType.FFA);

    public void OnClick_Shop() => Screens.GoToShop(EShopPanelAction.GoToMultiplayerGacha);

    public void OnClick_PartyGachaTicketBar() => ticketBar.Explain(Localizer.GetLocalization("UIResourceBar", "PartyGachaDesc"));

    protected override void OnCreated() => miniMap.LevelShown += RefreshUnlockObject;

    /// <summary>Shows losses at once; gains wait for <see cref="ShowGains"/>.</summary>
    private void RefreshStanding()
    {
        // On the first call null becomes int.MaxValue, so the real rating wins. After that the
        // smaller one does: with 100 shown and 130 reached it stays 100, while a drop to 80
        // replaces it.
        shownElo = Math.Min(shownElo ?? int.MaxValue, EArenaType.FFA.PlayerRating());
        currentDisplayTicketAmount = Math.Min(currentDisplayTicketAmount ?? int.MaxValue, Tickets);
        miniMap.ShowRating(shownElo.Value);
        gachaText.SetNumberForce(currentDisplayTicketAmount.Value);
    }

    private void ShowGains()
    {
        var (elo, tickets) = (EArenaType.FFA.PlayerRating(), Tickets);
        if (elo > shownElo) miniMap.AddELO(elo, Transform.Position);
        // Before the first RefreshStanding the amount is null, the difference is null too, and no
        // effect plays.
        if (tickets - currentDisplayTicketAmount is > 0 and int won)
        {
            var (from, to) = (Transform.Position, gachaTicketPosition.Position);
            DisplayerHandler.Instance.CreateConvergenceEffect2(won, from, to, FinalRewardType.PartyNightGachaTicket, () =>
            {
                // The effect can end after the panel is gone. Tickets is read again here, so the
                // text gets the count of that moment.
                if (this != null) gachaText.SetNumber(Tickets);
            });
        }
        shownElo = elo;
        currentDisplayTicketAmount = tickets;
    }

    private void RefreshUnlockObject(int level)
    {
        sky.Sprite = EArenaType.FFA.SkyOf(level);
        // At the top the next level is capped to the shown one, so equality means that nothing is
        // left to unlock. The map's lastLv must already match level: if it were still 3 at level
        // 4, next would be 4 and look like the top.
        var next = miniMap.nextArenaExcel.arenaLv;
        showIfReachMaxLevel.Active = next == level;
        nextUnlocks.Show(EArenaType.FFA, next, canClick: true, originLv: level, most: next == level ? 0 : MaxSpwanUnlockCardCount);
        SpwanNextArenaReward(next == level ? null : miniMap.nextArenaExcel);
    }

    /// <summary>A player who has dropped back from the level already has its rewards.</summary>
    private void SpwanNextArenaReward(ArenaExcelEntity? next)
    {
        List<MailRewardExcelEntity> rewards = [.. next?.getEnterRankReward?.MailReward.Values.AsEnumerable() ?? []];
        levelUpGift.Active = rewards.Count > 0;
        // The widget callback needs a reward, which exists only if next isn't null. Without party
        // data the comparison with null is false, so the rewards count as not received.
        rewardWidgets.Fill(rewardPattern, rewards, (widget, reward) => widget.Init(reward, next!.arenaLv <= Player.ffaPlayerData?.maxArenaRank));
    }
}
