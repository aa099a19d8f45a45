namespace ZarnGame;

/// <summary>The player has looked at cards: they are new no more, and the hint that they can be raised is gone.</summary>
public class UpdateCardsHintGOP(List<int> InputCardIdList) : GameOPBase
{
    private readonly List<CardDBEntity> cardListThatRemoveNew = [];
    private readonly List<CardDBEntity> cardListTHatUpdateLvUpHint = [];

    /// <summary>Nobody has to be told when it is empty.</summary>
    public HashSet<int> cardIDListThatNeedUpdate { get; } = [];

    public override GameOPResultCode check(PlayerData playerData)
    {
        foreach (int id in InputCardIdList)
        {
            if (playerData.playerCard?.GetValueOrDefault(id) is not { } card) continue;
            if (card.IsNew)
            {
                cardListThatRemoveNew.Add(card);
                cardIDListThatNeedUpdate.Add(id);
            }
            if (playerData.playerDBEntity is { } player && card.CanLvUpAndHasNotShowLvUpHint(player))
            {
                cardListTHatUpdateLvUpHint.Add(card);
                cardIDListThatNeedUpdate.Add(id);
            }
        }
        return GameOPResultCode.Success;
    }

    protected override void Apply(PlayerData playerData)
    {
        foreach (var card in cardListThatRemoveNew) card.IsNew = false;
        foreach (var card in cardListTHatUpdateLvUpHint) card.lastLvSeenCanLevelUpHint = card.CardLevel;
    }
}
