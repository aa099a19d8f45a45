/*
 * Waits until its holder is about to die, then turns into a protection. OnPlayerPreDeath blocks
 * that hit, heals, and sends a ModifyBuffDA whose value ModifySelf stores as the end of the buff.
 * From then on isTrigger makes ThirdBuffDefence block further hits.
 */
namespace ZarnGame;

/// <summary>Wards off one lethal hit, heals the holder and makes them immune for the rest of the turn.</summary>
public class Gravos_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    /// <summary>
    /// Once set it stays set: it turns the protection on and rules out a second rescue.
    /// </summary>
    private bool isTrigger;

    public override List<DisplayActionBase>? OnPlayerPreDeath(PlayerBase player, BattleModel model, DamageData damage)
    {
        if (isTrigger) return [];
        // Blocked here because isTrigger is still false for this hit; it is set only when the
        // action below is carried out.
        Block(damage);
        // In the holder's own turn the protection runs to TurnEnd, in another player's to
        // TurnStart.
        var ends = model.TurnOwner == player.playerIndex ? EBuffSustainRule.TurnEnd : EBuffSustainRule.TurnStart;
        var heal = SkillDamage.Heal(player.playerIndex, passiveCardLevel.param1 * player.info.maxLife / 100);
        heal.canBeAmplifie = false;
        return
        [
            new ModifyBuffDA(player.playerIndex, buffId, [(float)ends], this),
            GoesOff(player),
            new ReceiveDamageDA(player.playerIndex, heal),
            player.currentSlot!.ShowEffect("DeathBless", waitsForTrigger: true),
        ];
    }

    /// <summary>The value is the turn event at which the protection ends.</summary>
    public override void ModifySelf(List<float> value)
    {
        if (value is [float ends])
        {
            isTrigger = true;
            roundCount = 1;
            mBuffSustainRule = (EBuffSustainRule)ends;
        }
    }

    public override void ThirdBuffDefence(DamageData damage, PlayerBase player)
    {
        if (isTrigger) Block(damage);
    }

    private static void Block(DamageData damage)
    {
        // Damage of other types keeps its percentage.
        if (damage.damageType is EDamageType.NormalDamage or EDamageType.ReflectDamage) damage.thirdDefensePercentage = 0;
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        isTrigger ? $"{Template} {Localizer.GetLocalization("BattleBuffDesc", "ThisTurn")}" : Template;
}
