/*
 * Tallies each player's draws and plays of each card, idle turns, missed kills, wasted attacks and
 * own goals in one battle. The constructor hooks two events: Look judges the state just before an
 * input is carried out, and Count follows the changes that come of it. An attack card stays
 * pending in m_attack while its effects arrive, and is settled at the next input or when HabitsOf
 * is called. What happens before the watcher is attached goes uncounted.
 */
using ZarnGame.MiniMaxAI;

namespace ZarnGame.Surveys;

/// <summary>Watches a battle and counts the habits of its players.</summary>
public sealed class HabitWatcher
{
    /// <summary>Mana with which a turn without a card is idle.</summary>
    private const int PlentyOfMana = 60;
    /// <summary>Attack cards with these tags are also played for the way they bring.</summary>
    private static readonly string[] OtherUses = ["move", "dice"];
    /// <summary>An attack that kills only by chance isn't missed.</summary>
    private const int TrialsOfAKill = 2;
    private const float LifeOfAnOwnGoal = 0.2f;

    private readonly ContestBattle m_battle;
    private readonly Dictionary<int, PlayHabits> m_habits;
    private readonly Dictionary<int, HashSet<int>> m_hands = [];
    private bool m_hasPlayed;
    private PlayCardDA? m_attack;
    private bool m_hasEffect;

    public HabitWatcher(ContestBattle battle)
    {
        m_battle = battle;
        m_habits = battle.dataModel.players.ToDictionary(static player => player.playerIndex, static _ => new PlayHabits { Battles = 1 });
        battle.BeforeAction += Look;
        battle.OnChange += Count;
    }

    public PlayHabits HabitsOf(Contestant contestant)
    {
        // No further input may follow the last attack of a battle, so it is settled here.
        FinishAttack();
        return m_habits.First(entry => m_battle.PlayerAt(entry.Key) == contestant).Value;
    }

    private void Look(PlayerInputActionBase action)
    {
        // Has to come first, since the card that this action plays would replace the pending
        // attack before it is judged.
        FinishAttack();
        if (action is StartTurnPIAction) FinishWalk();
        if (action is StartTurnPIAction or PlayerStartTurnPIAction) m_hasPlayed = false;
        if (action is not (RollDicePIAction or UseCardPIAction or UseActiveSkillPIAction)) return;
        var player = m_battle.dataModel.players[action.playerIndex];
        // Runs before the card leaves the hand; otherwise one drawn and played at once would count
        // as played but not as drawn.
        CountDraws(player);
        if (action is not RollDicePIAction) return;
        var habits = m_habits[player.playerIndex];
        if (!m_hasPlayed && player.currentMana >= PlentyOfMana) habits.IdleTurns++;
        if (player.GetAbleToControlChar() && MissesKill(player)) habits.MissedKills++;
    }

    private void CountDraws(PlayerBase player)
    {
        if (!m_hands.TryGetValue(player.playerIndex, out var known)) m_hands.Add(player.playerIndex, known = []);
        foreach (var (index, card) in player.cardControl.hands)
            if (!known.Contains(index)) m_habits[player.playerIndex].CountCard(card.cardBaseExcel!.id, drawn: 1, played: 0);
        // Replaces the set instead of adding to it, so an index that leaves the hand and returns
        // by a later count is drawn again.
        known.Clear();
        known.UnionWith(player.cardControl.hands.Keys);
    }

    /// <summary>Plays on copies by the real rules, because an estimate may be what keeps a player from the blow.</summary>
    private bool MissesKill(PlayerBase player)
    {
        // A copy has no discarded cards, and refuses an input that names one.
        var model = m_battle.dataModel.CopyForAI();
        return CardTargetGenerator.GetAllUsableCards(player)
            .Where(static card => card is CharacterActiveSkillCardBase || card.cardBaseExcel!.DealsDamage)
            .SelectMany(card => CardTargetGenerator.GetPIAList(model, model.players[player.playerIndex], card))
            .Any(use => use.CheckAction(m_battle).IsGeneralSuccsess() && Enumerable.Range(0, TrialsOfAKill).All(_ => Kills(use, player)));
    }

    /// <summary>
    /// Each call simulates on a controller of its own, so one trial can't alter the next. A blow
    /// that also kills the player doesn't count.
    /// </summary>
    private bool Kills(PlayerInputActionBase use, PlayerBase player)
    {
        var trial = new AISimulateBattleController(m_battle);
        var enemies = trial.dataModel.getEnemyPlayer(player.playerIndex).Count;
        trial.EnqueuePlayerInputAction(use);
        return trial.dataModel.players[player.playerIndex].currentLife > 0
            && trial.dataModel.getEnemyPlayer(player.playerIndex).Count(static enemy => enemy.currentLife > 0) < enemies;
    }

    private void Count(DisplayActionBase change)
    {
        if (change is PlayCardDA play)
        {
            m_hasPlayed = true;
            if (play.input.isFromDeck) m_habits[play.playerIndex].CountCard(play.playCard.cardBaseExcel!.id, drawn: 0, played: 1);
            m_attack = play.playCard.cardBaseExcel is { DealsDamage: true } card && !card.cardTags.Exists(OtherUses.Contains) ? play : null;
            m_hasEffect = false;
        }
        else if (change is UseActiveSkillDA) m_hasPlayed = true;
        // Also runs for the play itself, whose effects may be nested in its sub-actions.
        if (m_attack != null && HasEffect(change, m_attack.playerIndex)) m_hasEffect = true;
    }

    /// <summary>
    /// Damage counts only if it hits somebody who isn't the caster's ally, and a hit on an ally
    /// isn't searched any deeper. Changes of other kinds are searched through their sub-actions; a
    /// missing list means no effect.
    /// </summary>
    private bool HasEffect(DisplayActionBase change, int caster) => change switch
    {
        ReceiveDamageDA hit => !m_battle.dataModel.players[hit.playerIndex].IsAllyOf(m_battle.dataModel.players[caster]),
        AddBuffDA or ModifyBuffDA or CreateNPCAtPosDA or TriggerNPCDA or NPCRemoveDA => true,
        _ => change.mSubActions?.Any(part => HasEffect(part, caster)) == true,
    };

    private void FinishAttack()
    {
        if (m_attack != null && !m_hasEffect) m_habits[m_attack.playerIndex].WastedCards++;
        m_attack = null;
    }

    private void FinishWalk()
    {
        var past = m_battle.dataModel.allPastDA;
        var thrown = past.FindLastIndex(static action => action is RollDiceDA or SomeoneTurnStartDA);
        // If a turn start is newer than the last roll, there is no walk to judge.
        if (thrown < 0 || past[thrown] is not RollDiceDA { playerIndex: var index }) return;
        var walker = m_battle.dataModel.players[index];
        // Lost life is negative in realDamage: hits of -6 and -5 from the walker's own side give
        // 11, enough at a maxLife of 50, where the limit is 10.
        var lost = past.Skip(thrown).OfType<ReceiveDamageDA>().Where(hit => hit.playerIndex == index && hit.realDamage < 0
            && m_battle.dataModel.getPlayer(hit.damage.casterIndex)?.IsAllyOf(walker) == true).Sum(static hit => -hit.realDamage);
        if (lost >= LifeOfAnOwnGoal * walker.info.maxLife) m_habits[index].OwnGoals++;
    }
}
