namespace ZarnGame;

/// <summary>Clears the "new" mark and the level-up hint of cards that the player has looked at.</summary>
public class UpdateCardsHintGOP(List<int> InputCardIdList) : GameOPBase
{
    private readonly List<CardDBEntity> cardListThatRemoveNew = [];
    private readonly List<CardDBEntity> cardListTHatUpdateLvUpHint = [];

    /// <summary>The cards that changed; no request is needed if it is empty.</summary>
    public HashSet<int> cardIDListThatNeedUpdate { get; } = [];

    public override GameOPResultCode check(PlayerData playerData)
    {
        foreach (var id in InputCardIdList)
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
