/*
 * Applies one hit or heal to a player and reports it. PrepareSubActions must run first, because it
 * creates the finalDamage that Execute applies. Execute measures the change in life as realDamage,
 * which Undo takes back and the history shows, and then passes the life lost to the logs and
 * mission progress. A ReceiveDamageSimulationDA runs the same steps but isn't recorded.
 */
using System.Globalization;

namespace ZarnGame;

/// <summary>The only way in which life changes.</summary>
public partial class ReceiveDamageDA : DisplayActionBase
{
    public int playerIndex;
    public DamageData damage;
    /// <summary>
    /// Null until PrepareSubActions or Execute fills it; readers must allow for that.
    /// </summary>
    public DamageData? finalDamage;
    public string special_case = "";
    public bool ableToReflect;
    public bool isDeath;
    /// <summary>
    /// Signed change in life: falling from 10 to 7 gives -3, and a heal gives a positive number.
    /// </summary>
    public int realDamage;

    public ReceiveDamageDA(int playerIndex, DamageData damage, string special_case = "")
    {
        this.playerIndex = playerIndex;
        // Clone, because a bomb reuses one record for several hits.
        this.damage = damage.Clone();
        this.special_case = special_case;
    }

    public override bool ShouldCheckDeath => true;

    public override bool shouldRecordDA => true;

    /// <summary>A heal comes too late for a player who has just died, such as a thief whose victim has hit back.</summary>
    public override bool IsPointless(BattleModel model) =>
        damage.damageType == EDamageType.Heal && model.getPlayer(playerIndex) is { currentLife: <= 0 };

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var receiver = this.FindPlayer(model, playerIndex);
        // Without preparation no life changes and nothing is reported; the clone only gives the
        // history and the log something to show.
        if (finalDamage == null)
        {
            finalDamage = damage.Clone();
            mShouldShowAnimation = false;
            return;
        }
        // Taken before the hit, since both realDamage and the reported loss depend on it.
        var before = receiver.currentLife;
        isDeath = receiver.ApplyFinalDamage(finalDamage, executeThisDamage: true);
        realDamage = receiver.currentLife - before;
        // A hit of 8 on a player with 5 life reports 5, and a hit on a player at or below zero
        // reports 0.
        Report(model, receiver, Math.Min(finalDamage.getFinalValue(), Math.Max(0, before)));
    }

    /// <param name="lost">The life that a hit cost; what exceeds the life that was left doesn't count.</param>
    private void Report(BattleModel model, PlayerBase receiver, int lost)
    {
        // Trial runs by the AI must not add to logs or missions.
        if (model.ISAIUSE) return;
        var caster = model.getPlayer(finalDamage!.casterIndex);
        // DamageOnDeath, and a heal without a caster, fall through without a report.
        switch (finalDamage.damageType)
        {
            case EDamageType.NormalDamage or EDamageType.ReflectDamage:
                // The price of one's own cards and hits on friends are no feat.
                if (caster != null && !caster.IsAllyOf(receiver)) ReportDealt(model, caster, lost);
                model.Log(ELogType.DamageTaken, playerIndex, lost);
                break;
            case EDamageType.Heal when caster != null:
                // Counts the full heal value, not the life that was really gained.
                model.Log(ELogType.HealDealt, caster.playerIndex, finalDamage.getFinalValue());
                break;
        }
    }

    private static void ReportDealt(BattleModel model, PlayerBase caster, int lost)
    {
        model.AddMissionProgress(caster.playerIndex, EMissionRuleType.CauseDamage, lost, "None");
        // The second progress report needs the character's ID as text, so it is built only when
        // someone listens. OriginalId is preferred, and cardId is used when there is none.
        if (model.OnAddMissionProgress != null)
        {
            var character = (caster.characterCard.cardBaseExcel?.OriginalId ?? caster.characterCard.cardId).ToString(CultureInfo.InvariantCulture);
            model.AddMissionProgress(caster.playerIndex, EMissionRuleType.DamageWithTwoChar, lost, character);
        }
        model.Log(ELogType.DamageDealt, caster.playerIndex, lost);
    }

    /// <summary>
    /// Subtracting the signed change reverses it: 7 - (-3) gives 10 again. If Execute returned
    /// early, realDamage is 0 and life stays as it is.
    /// </summary>
    public override void Undo(BattleModel model) => model.players[playerIndex].currentLife -= realDamage;

    public override BattleRecordDaDBEntity GetRecordForDB()
    {
        var row = base.GetRecordForDB();
        // Falls back to the unprocessed damage when the action was never prepared or executed.
        var shown = finalDamage ?? damage;
        row.intParam1 = playerIndex;
        row.intParam2 = shown.getFinalValue();
        row.intParam3 = shown.casterIndex;
        row.otherParam1 = shown.damageType.ToString();
        row.otherParam2 = shown.damageSource.ToString();
        return row;
    }

    public override string GetDALog() =>
        base.GetDALog() +
        $"[caster player = {damage.casterIndex}, target player Index = {playerIndex}, " +
        $"final damage = {finalDamage}]; SubDA [{SubActionLogs()}]";

    public override List<BattleHistory> GetDAHistorys()
    {
        var rows = SubActionHistorys();
        // Rows from sub-actions go one level deeper, so that they read as reactions to this hit.
        foreach (var reaction in rows) reaction.reactionDepth++;
        // Damage from a used card adds no row of its own, only its reactions.
        if (damage.damageSource == EDamageSourceType.UseCard) return rows;
        // Placed first, so that the hit comes before the reactions to it.
        rows.Insert(0, new BattleHistory
        {
            receiverIndex = playerIndex, showReceiver = true, damage = finalDamage, life = Math.Abs(realDamage), specialCase = special_case,
            DAname = GetType().Name,
        });
        return rows;
    }
}
