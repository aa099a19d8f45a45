/*
 * Answers an enemy's move with a secret that the holder carries. The public checks differ in the
 * buff type, card id and effect name they hand to TriggerSecret, which finds the secret and builds
 * the actions. False comes with an empty list; true comes with actions that the caller must still
 * have applied.
 */
using System.Globalization;

namespace ZarnGame;

// Secrets that wait for an enemy's move: the oldest live one of a kind is used up.
public partial class BuffCarrier
{
    /// <summary>Uses up the first ally-god secret.</summary>
    public bool CheckAllayBuffTakePlace(int casterIndex, BattleModel model, out List<DisplayActionBase> actions) =>
        TriggerSecret(EBuffType.AllayGod, GameDefinitions.Instance.CARD_ID_AllayGod, null, casterIndex, model, out actions);

    /// <summary>Uses up the first anti-robbery secret.</summary>
    public bool CheckAntiRobbery(int casterIndex, BattleModel model, out List<DisplayActionBase> actions) =>
        TriggerSecret(EBuffType.AntiRobbery, GameDefinitions.Instance.CARD_ID_AntiRobbery, "AntiRobbery", casterIndex, model, out actions);

    /// <summary>Uses up the first awake secret.</summary>
    public bool CheckAwakeTakePlace(int casterIndex, BattleModel model, out List<DisplayActionBase> actions)
    {
        if (!TriggerSecret(EBuffType.Awake, GameDefinitions.Instance.CARD_ID_Awake, "Awake", casterIndex, model, out actions)) return false;
        // The last action is the ReflectDamageDA, so this lands between the cut-in and it. After a
        // success the list holds at least those two, so the index is valid.
        actions.Insert(actions.Count - 1, new AwakeBuffDA(ownerPlayer.playerIndex));
        return true;
    }

    private bool TriggerSecret(
        EBuffType type, int cardId, string? effectName, int casterIndex, BattleModel model, out List<DisplayActionBase> actions)
    {
        actions = [];
        // Ids ascend, so the first match is the oldest. A secret marked as removed can still be in
        // the dictionary and must not fire twice.
        var secret = buffDictionary.Values.FirstOrDefault(buff => buff.BuffType == type && !buff.hasRemoved);
        if (secret == null) return false;

        var holder = ownerPlayer.playerIndex;
        actions.AddRange(secret.OnRemoveSelf(model));
        // The ally-god secret passes null and so shows only the cut-in.
        if (effectName != null) actions.Add(new PerformanceDA(effectName, holder, withTrigger: false));
        actions.Add(new CutInDA(ECutInType.Reaction, cardId.ToString(CultureInfo.InvariantCulture), holder, casterIndex, 1, 0));
        actions.Add(new ReflectDamageDA(holder, casterIndex, cardId));
        return true;
    }
}
