/*
 * Builds the display actions for a stop at a built wonder, in favour of the owning team. Each rule
 * first collects the team's players from alivePlayers and returns nothing if there are none. The
 * tactic and financial centers and the missile base then start with the common Opening and append
 * a buff, mana or a missile hit for each living target. The research center has no such show and
 * can offer an upgrade instead.
 */
namespace ZarnGame;

// The wonder acts for the team that owns it, whoever stops there.
public partial class WonderActionGetter
{
    private List<DisplayActionBase> OnStay_TacticCenter(PlayerBase player, BattleModel model, WonderSundry wonder)
    {
        var allies = CollectAllyOfRace(model, wonder.ownRace);
        if (allies.Count == 0) return [];
        // The value is divided by all collected allies, before Living narrows them to the targets:
        // a strength of 100 with four allies gives 25 each, even if just three are targets.
        var value = GetWonderTotalValue(allies, wonder, allies.Count);
        var targets = Living(allies);
        var actions = Opening(player, wonder, allies[0], targets);
        foreach (var target in targets)
        {
            // Each target gets a buff object of its own, so no two carriers share one.
            var buff = new TacticCenterBuff(
                (int)LevelRow(wonder).param2, value, 0, EBuffType.TacticCenter, wonder.ownRace, EBuffUtilityType.Wonder, wonder.level);
            actions.AddRange(target.buffCarrier.AddBuff(buff, model));
        }
        return actions;
    }

    private List<DisplayActionBase> OnStay_FinancialCenter(PlayerBase player, BattleModel model, WonderSundry wonder)
    {
        var allies = CollectAllyOfRace(model, wonder.ownRace);
        if (allies.Count == 0) return [];
        var value = GetWonderTotalValue(allies, wonder, allies.Count);
        var targets = Living(allies);
        var actions = Opening(player, wonder, allies[0], targets);
        foreach (var target in targets) actions.Add(new ModifyManaDA(target.playerIndex, value, EModifyManaSourceType.StepOnWonder, false, false, true));
        return actions;
    }

    private List<DisplayActionBase> OnStay_MissileBase(PlayerBase player, BattleModel model, WonderSundry wonder)
    {
        var allies = CollectAllyOfRace(model, wonder.ownRace);
        if (allies.Count == 0) return [];
        var enemies = CollectEnemyOfRace(model, wonder.ownRace);
        var victims = Living(enemies);
        var actions = Opening(player, wonder, allies[0], victims);
        // With no shooter able to do damage, the announcement and performances still play, but
        // nothing is hit.
        if (ChooseShot(Living(allies), wonder, enemies.Count) is not { } shot) return actions;

        var area = new DistanceStruct(EDistanceRule.Cross, 1);
        var hits = new List<DisplayActionBase>();
        foreach (var victim in victims)
        {
            // Relies on a player with status Alive standing on a slot; Performances makes the same
            // demand.
            var slot = victim.currentSlot!;
            hits.Add(new WonderMissile_SinglePlayer_GroupDA(
            [
                new CreateSmokeDA(slot.x, slot.y, wonder.GetPrefabSmokeEvent(), triggerInMiddle: false),
                new ReceiveDamageDA(victim.playerIndex, shot),
                .. ExplosionComputer.ExplodeNPC(model, slot, EDirection.Middle, area),
            ]));
        }
        // The hits on all victims go into one group, with a subgroup for each victim that checks
        // for death by itself.
        actions.Add(new Bomb_GroupDA(0, 0, hits));
        return actions;
    }

    /// <summary>The owner with the strongest missile fires; on a tie, the earlier one.</summary>
    private DamageData? ChooseShot(List<PlayerBase> shooters, WonderSundry wonder, int enemyCount)
    {
        DamageData? best = null;
        var bestDamage = 0;
        foreach (var shooter in shooters)
        {
            // Only this shooter's own account power counts here, unlike the team's best in the
            // other rules, and the strength is split over the enemies.
            var value = GetWonderTotalValue([shooter], wonder, enemyCount);
            // These ratios serve to compare shooters. The shot that is returned is a fresh
            // DamageData with the unmodified value, so the final value is not passed on as the
            // origin value.
            var ratios = shooter.GetAllRatio(EDamageSourceType.Wonder);
            ratios.originValue = value;
            ratios.canBeDefense = false;
            ratios.thirdDefensePercentage = 100;
            // Starting from 0 means that a shooter whose final value is 0 or less is never chosen,
            // and the result stays null if that holds for all.
            if (ratios.getFinalValue() <= bestDamage) continue;
            bestDamage = ratios.getFinalValue();
            best = new DamageData(EDamageSourceType.Wonder) { casterIndex = shooter.playerIndex, originValue = value };
        }
        return best;
    }

    /// <summary>
    /// Any visitor triggers the wonder, but just one from the owning team gets the upgrade offer,
    /// which is empty at the highest level.
    /// </summary>
    private List<DisplayActionBase> OnStay_ResearchCenter(PlayerBase player, BattleModel model, WonderSundry wonder)
    {
        if (CollectAllyOfRace(model, wonder.ownRace).Count == 0) return [];
        return
        [
            new TriggerWonderDA(player.playerIndex, wonder.ownRace, wonder),
            .. player.info.belongRace == wonder.ownRace ? OnStay_GetUpgradeList(player, model, wonder) : [],
        ];
    }

    private static List<PlayerBase> Living(List<PlayerBase> players) => players.FindAll(static player => player.status == EPlayerStatus.Alive);

    /// <summary>
    /// The trigger comes first, ahead of the show and the effects that callers append. The
    /// announcement names the given owner, while the speech belongs to the player who stopped.
    /// </summary>
    private static List<DisplayActionBase> Opening(PlayerBase stayer, WonderSundry wonder, PlayerBase owner, List<PlayerBase> targets) =>
    [
        new TriggerWonderDA(stayer.playerIndex, wonder.ownRace, wonder), Announcement(wonder, owner), .. Performances(wonder, targets), Speech(stayer, wonder),
    ];

    private static CutInDA Announcement(WonderSundry wonder, PlayerBase owner) =>
        new(ECutInType.Wonder, wonder.wonderType.ToString(), owner.playerIndex, owner.playerIndex, wonder.level, 0);

    private static PerformanceDA[] Performances(WonderSundry wonder, List<PlayerBase> targets)
    {
        // Both performances play on this same list of slots, in the order of the targets.
        List<MapGridSlot> slots = [.. targets.Select(static target => target.currentSlot!)];
        return
        [
            new(wonder.GetPrefabPerformanceName(1), slots, useFirstOneAsTrigger: true, waitAnimFinish: true, 0),
            new(wonder.GetPrefabPerformanceName(2), slots, useFirstOneAsTrigger: true, waitAnimFinish: true, 0),
        ];
    }

    private static PerformanceDA Speech(PlayerBase stayer, WonderSundry wonder)
    {
        var speech = stayer.info.belongRace == wonder.ownRace ? CharacterEvent.OnSelfTeamWonder : CharacterEvent.OnEnemyTeamWonder;
        return new(stayer.characterCard.cardBaseExcel!.id, stayer.playerIndex, speech, null);
    }
}
