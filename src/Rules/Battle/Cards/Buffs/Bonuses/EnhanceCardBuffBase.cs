namespace ZarnGame;

/// <summary>Changes the card wherever the holder gets it from.</summary>
public abstract class EnhanceCardBuffBase(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : CardBonusBuffBase(startGameBuff, indexList)
{
    protected abstract void Enhance(AbstractZarnCardBase card);

    public override List<DisplayActionBase>? OnDrawCardFromDeck(PlayerBase player, AbstractZarnCardBase card, BattleModel model)
    {
        if (IsMeant(card, player)) Enhance(card);
        return null;
    }

    public override List<DisplayActionBase>? OnGetAdditionCard(PlayerBase player, AbstractZarnCardBase card, BattleModel model) =>
        OnDrawCardFromDeck(player, card, model);
}
