namespace ZarnGame;

/// <summary>Changes the card wherever the holder gets it from.</summary>
public abstract class EnhanceCardBuffBase(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : CardBonusBuffBase(startGameBuff, indexList)
{
    protected abstract void Enhance(AbstractZarnCardBase card);

    /// <summary>The first hand was dealt before the holder got this bonus.</summary>
    internal void EnhanceHand(PlayerBase player)
    {
        foreach (var card in player.cardControl.hands.Values) EnhanceIfMeant(card, player);
    }

    public override List<DisplayActionBase>? OnDrawCardFromDeck(PlayerBase player, AbstractZarnCardBase card, BattleModel model)
    {
        EnhanceIfMeant(card, player);
        return null;
    }

    private void EnhanceIfMeant(AbstractZarnCardBase card, PlayerBase player)
    {
        if (IsMeant(card, player)) Enhance(card);
    }

    public override List<DisplayActionBase>? OnGetAdditionCard(PlayerBase player, AbstractZarnCardBase card, BattleModel model) =>
        OnDrawCardFromDeck(player, card, model);
}
