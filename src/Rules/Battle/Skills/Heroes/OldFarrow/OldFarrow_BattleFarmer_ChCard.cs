/*
 * Picks one of three spirits by a random value and adds it to the caster. UseActiveSkill first
 * registers the three god cards for the caster, then lets the base class run the skill. The
 * spirit's numbers come from the caster's own god cards, while its duration is this skill's param1
 * for all three.
 */
namespace ZarnGame;

/// <summary>Gives the caster a random spirit: angel, wealth or fortune.</summary>
public class OldFarrow_BattleFarmer_ChCard : CharacterActiveSkillCardBase
{
    private const int ManaOfAngel = 20;

    /// <summary>
    /// GetEffects reads the value at index 1, so fewer than two values would make it fail.
    /// </summary>
    public override int getRandomRequireCount() => 2;

    /// <summary>The battle's record must know the levels of the gods' cards.</summary>
    public override List<DisplayActionBase>? UseActiveSkill(BattleController controller, UsingCardInput input)
    {
        var gods = GameDefinitions.Instance;
        // Done before the base call, so the ids are registered by the time the skill runs.
        // UnionWith skips ids that are already in the set, so using the skill again adds nothing.
        GetCaster(controller.dataModel, input).info.cardMustHaveLevel.UnionWith([gods.CARD_ID_GodAngel, gods.CARD_ID_GodWealth, gods.CARD_ID_GodFortune]);
        return base.UseActiveSkill(controller, input);
    }

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        // Index 0 gives the angel, 1 wealth and anything else fortune. The second random value is
        // read here; the first is the one that Pipkin_Mafia_PassiveBuff compares with its chance.
        GodBuffBase spirit = RandomValue.ToIndex(input.randomValues[1], 3) switch
        {
            0 => Angel(caster),
            1 => Wealth(caster),
            _ => Fortune(caster),
        };
        return caster.buffCarrier.AddBuff(spirit, model);
    }

    private int Rounds => (int)cardLevelExcel!.param1;

    private GodAngelBuff Angel(PlayerBase caster)
    {
        var card = caster.GetPlayerCardByID(GameDefinitions.Instance.CARD_ID_GodAngel);
        // Area and param2 belong to the angel card, not to this skill; only the mana is the same
        // at each level.
        return new(caster.playerIndex, Rounds, card.GetArea(), (int)card.cardLevelExcel!.param2, ManaOfAngel);
    }

    private GodWealthBuff Wealth(PlayerBase caster)
    {
        var row = caster.GetPlayerCardByID(GameDefinitions.Instance.CARD_ID_GodWealth).cardLevelExcel!;
        return new(caster.playerIndex, Rounds, (int)row.param3, row.cardLevel, (int)row.param4);
    }

    private GodFortuneBuff Fortune(PlayerBase caster)
    {
        var row = caster.GetPlayerCardByID(GameDefinitions.Instance.CARD_ID_GodFortune).cardLevelExcel!;
        return new(caster.playerIndex, Rounds, (int)row.param2, (int)row.param3);
    }
}
