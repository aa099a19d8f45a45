/*
 * Raises the holder's attack percentage if they brought the wanted card, which is checked when the
 * buff is added and not at each attack.
 */
namespace ZarnGame;

public class BringCardAddAttackBuff(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : CardBonusBuffBase(startGameBuff, indexList)
{
    /// <summary>
    /// False until OnAddThis has run, so BuffAttack adds nothing before that.
    /// </summary>
    private bool IHaveThatCard;

    public override List<DisplayActionBase>? OnAddThis(BattleModel model, int playerIndex)
    {
        IHaveThatCard = HasBrought(model.players[playerIndex]);
        return base.OnAddThis(model, playerIndex);
    }

    public override void BuffAttack(DamageData damage, PlayerBase player)
    {
        if (IHaveThatCard) damage.attackPercentage += value;
    }
}
