/*
 * Tells which classes that random battles are expected to show are missing from a tally. All
 * gathers names from the card and hero tables, from the assembly's NPC and buff classes and from
 * the slot effects of the boards, with repeats. Unseen removes the repeats, what the tally has and
 * the exceptions in s_elsewhere, and sorts the rest.
 */
namespace ZarnGame;

/// <summary>All that can act in a battle of random play.</summary>
public static class SimulationGoal
{
    /// <summary>These need battles of another kind, or belong to no rule yet.</summary>
    static readonly HashSet<string> s_elsewhere =
    [
        // Ghosts and bosses.
        nameof(DeathGhostBuff),
        // Nothing gives them.
        nameof(BleedingBuff), nameof(CheatDeathBuff), nameof(UncontrollableBuff), nameof(UnableToTriggerGridBuff),
        nameof(ShowPlayerStateAttackandDefenseBuff), nameof(FixedManaLossBuff), nameof(DynamicManaLossBuff), nameof(TestBuilding),
    ];

    public static List<string> Unseen(BattleTally tally) => [.. All().Distinct().Where(name => !tally.Has(name) && !s_elsewhere.Contains(name)).Order()];

    static IEnumerable<string> All()
    {
        // The tally knows classes only, so a cardFunctionID matches just when it equals the name
        // of the card's class.
        foreach (int card in RandomSetup.PlayableCards()) yield return BaseCardExcelManager.Instance.GetDataByID(card)!.cardFunctionID;
        foreach (var level in RandomSetup.HeroLevels())
            yield return BaseCardExcelManager.Instance.GetDataByID(level.ActiveSkillID)!.cardFunctionID;
        // A new concrete NPC or buff class joins the goal by itself, unless it derives from
        // VariableAbilityBuffBase. It then has to act in a battle or be listed in s_elsewhere.
        foreach (var type in typeof(SimulationGoal).Assembly.GetTypes())
            if (!type.IsAbstract && (type.IsSubclassOf(typeof(NPCBase)) || (type.IsSubclassOf(typeof(AbilityBuffBase)) && !type.IsSubclassOf(typeof(VariableAbilityBuffBase)))))
                yield return type.Name;
        foreach (int board in RandomSetup.Boards())
        {
            var map = RandomSetup.Open(board).mapData!;
            // The map is initialised before its slots are searched for effects.
            map.init();
            foreach (var slot in map.GetAllSlots())
                if (slot.SlotEffect is { } effect) yield return effect.GetType().Name;
        }
    }
}
