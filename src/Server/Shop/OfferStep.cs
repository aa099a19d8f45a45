namespace ZarnGame.Server;

/// <summary>
/// The offers that a ladder battle brings: one for each arena that is reached for the first time, and now and then one after a defeat, which the next
/// victory of any kind ends unless it has been shown.
/// </summary>
public sealed class OfferStep : ConclusionStep, IAccountStageHook
{
    public static readonly TimeSpan OfferDuration = TimeSpan.FromHours(48);

    private const int FirstBattlesWithoutOffer = 5;
    private static readonly TimeSpan DefeatOfferInterval = TimeSpan.FromDays(5);

    /// <summary>After <see cref="RatingStep"/>, whose item it extends.</summary>
    public override int Order => 10;

    public override void AddTo(Conclusion conclusion)
    {
        var (account, mode, rating) = (conclusion.Account, conclusion.Outcome.Mode, conclusion.Rating);
        if (account.IsComputer) return;
        if (conclusion.Result == EBattleResult.Win) EndDefeatOffer(conclusion);
        if (mode.RatingFlag != EBattleConclusionParam.ELO_Normal) return;
        int highest = SlotConstarin.GetPlayerHighestArena(account.Data), reached = mode.ArenaOf(rating.afterElo).arenaLv;
        var isForDefeat = reached <= highest && conclusion.Result == EBattleResult.Lose && IsDefeatOfferDue(account);
        var row = reached > highest ? FindRow(EShopType.ArenaUp, reached) : isForDefeat ? FindRow(EShopType.BattleFail) : null;
        if (row == null) return;

        // The offer is drawn for the rating that the player has after this battle.
        var after = StoredForm.Read<Account>(StoredForm.Write(account));
        after.Player.ELO = rating.afterElo;
        after.Player.HighestELO = Math.Max(rating.afterElo, after.Player.HighestELO);
        if (Get<Shops>().CreateOffer(after.Data, row, OfferDuration) is not { } offer) return;
        if (isForDefeat)
        {
            if (!offer.IsAffordableFor(after.Data)) return;
            Get<CounterTable>().Set(CounterOf(account), Now.Ticks);
        }
        Send(offer, conclusion);
    }

    private void EndDefeatOffer(Conclusion conclusion)
    {
        var shops = conclusion.Account.Data.shopRefreshTable?.Values;
        if (shops?.FirstOrDefault(static shop => shop is { shopType: EShopType.BattleFail, isSeen: false, isInShowedTime: true }) is not { } offer) return;
        var ended = StoredForm.Read<ShopMainDBEntity>(StoredForm.Write(offer));
        ended.endDate = Now;
        Send(ended, conclusion);
    }

    private static void Send(ShopMainDBEntity offer, Conclusion conclusion)
    {
        var item = conclusion.Items.Find<BattleConclusion_UpdateArenaAndShop>() ?? new();
        item.conclusionParams.Add(EBattleConclusionParam.Update_UpdateShop);
        item.newShops[offer.shopId] = offer;
        conclusion.Items.AddItem(item);
    }

    /// <summary>The prepared accounts have just had their offer, so that it doesn't interrupt tests of other features.</summary>
    public void Advance(Account account, AccountStage stage) => Get<CounterTable>().Set(CounterOf(account), Now.Ticks);

    private static string CounterOf(Account account) => $"defeat offer {account.Key}";

    private static ShopMainExcelEntity? FindRow(EShopType type, int? arenaLevel = null) =>
        ShopMainExcelManager.Instance.GetList().Find(row => row.shopType == type && (arenaLevel == null || row.intParam == arenaLevel) && row.GetIsOpen());

    private bool IsDefeatOfferDue(Account account) =>
        account.Player.TotalPlayCount >= FirstBattlesWithoutOffer && Now.Ticks - Get<CounterTable>().ValueOf(CounterOf(account)) >= DefeatOfferInterval.Ticks;
}
