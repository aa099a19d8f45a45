namespace ZarnGame.Server;

/// <summary>Adds the other accounts of a battle to the player's recent rivals.</summary>
public sealed class PastRivalsStep : ConclusionStep
{
    private const int MostRivals = 20;

    public override void AddTo(Conclusion conclusion)
    {
        if (conclusion.Account.IsComputer) return;
        var known = new Dictionary<int, PastBattleRivalsDBEntity>(conclusion.Account.Data.pastBattleRivals ?? []);
        var item = new BattleConclusion_PastRivals();
        foreach (var info in conclusion.Outcome.Battle.battleSetting.playerInfoList.Where(info => !info.isAI && info.playerAccountId != conclusion.Account.Key))
        {
            // The item can only add and replace, so the list is kept short by reusing the oldest entry's key.
            var key = known.Values.FirstOrDefault(rival => rival.Player2_Key == info.playerAccountId)?.Key
                ?? (known.Count < MostRivals ? known.Keys.DefaultIfEmpty().Max() + 1 : known.Values.MinBy(static rival => rival.BattleTime)!.Key);
            known[key] = item.rivals[key] = new PastBattleRivalsDBEntity
            {
                Key = key,
                Player1_Key = conclusion.Account.Key,
                Player2_Key = info.playerAccountId,
                Player2_Name = info.playerAccountName,
                BattleTime = Now,
                rivalSmallData = AsFought(info),
            };
        }
        if (item.rivals.Count > 0) conclusion.Items.AddItem(item);
    }

    /// <summary>The rival with the face of their hero in this battle, by which the player remembers them. Their profile may show another one.</summary>
    private SmallPlayerData? AsFought(BattlePlayerInfo rival)
    {
        var view = ProtoBuf.Serializer.DeepClone(Accounts.SmallDataOf(rival.playerAccountId));
        if (view?.tinyData is { } brief && BaseCardExcelManager.Instance.GetDataByID(rival.playerDeck.CharacterCardId) is { } hero)
            brief.portraitID = hero.OriginalId;
        return view;
    }
}
