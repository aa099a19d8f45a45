namespace ZarnGame;

/// <summary>Turns lost life into cards: one for each part of the holder's life, whose percentage is the first number.</summary>
public abstract class LostLifeCardPassiveBase(CardLevelExcelEntity levelRow, int cardId) : CharacterPassiveBuffBase(levelRow)
{
    protected readonly int lostLifeRatio = (int)levelRow.param1;
    protected int lostLife;
    /// <summary>Lost and not yet turned into a card.</summary>
    protected int rememberLostHP;

    public override void PassCharacterData(PlayerBase player) => lostLife = player.info.maxLife * lostLifeRatio / 100;

    /// <summary>At most one card per damage; the remainder carries over.</summary>
    public override List<DisplayActionBase>? OnTakeDamage(PlayerBase player, DamageData damage, BattleModel model)
    {
        var actions = new List<DisplayActionBase>();
        var change = damage.getFinalValue();
        if (rememberLostHP + change >= lostLife)
        {
            actions.Add(GiveCard(cardId, player.characterCard.cardLevel));
            change -= lostLife;
        }
        actions.Add(new ModifyBuffDA(player.playerIndex, buffId, [change], this));
        return actions;
    }

    public override void ModifySelf(List<float> value)
    {
        if (value is [float change, ..]) rememberLostHP += (int)change;
    }
}
