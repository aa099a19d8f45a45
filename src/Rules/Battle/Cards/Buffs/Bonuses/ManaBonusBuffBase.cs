/*
 * Holds the amount and builds the payment; a subclass picks the event by overriding its hook and
 * returning Pay.
 */
namespace ZarnGame;

/// <summary>Base of the bonuses that give mana on some event.</summary>
public abstract class ManaBonusBuffBase(SingleBattleStartingBuffDBEntity startGameBuff, int indexList)
    : VariableAbilityBuffBase(startGameBuff, indexList)
{
    private readonly int mana = startGameBuff.intParam;

    /// <summary>
    /// The source is Buff, so AdditionalManaPerTurnBuff, which answers only TurnStart, doesn't
    /// react to its own payment.
    /// </summary>
    protected ModifyManaDA Pay(int playerIndex) => new(playerIndex, mana, EModifyManaSourceType.Buff, useSound: false, shouldLog: false, showUI: true);

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(mana);
}
