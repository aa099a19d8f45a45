/*
 * Finds and counts carried buffs by type, utility or spirit without changing them. A search
 * without a match gives null, false, 0 or -1, depending on the method.
 */
namespace ZarnGame;

public partial class BuffCarrier
{
    /// <summary>The oldest one of the same type.</summary>
    public AbilityBuffBase? GetSameBuff(AbilityBuffBase buff)
    {
        foreach (var carried in Buffs)
            if (carried.BuffType == buff.BuffType) return carried;
        return null;
    }

    public int GetSomeTypeBuffCount(List<EBuffUtilityType> utilities) => Removable(utilities).Count();

    /// <summary>
    /// The filter runs only while the result is enumerated, over the live dictionary, so a caller
    /// that changes the buffs meanwhile needs a list first.
    /// </summary>
    private IEnumerable<AbilityBuffBase> Removable(List<EBuffUtilityType> utilities) =>
        buffDictionary.Values.Where(buff => utilities.Contains(buff.utilityType) && !cantRemoveBuffType.Contains(buff.BuffType));

    public bool CheckHasThisBuff(EBuffType type)
    {
        foreach (var buff in Buffs)
            if (buff.BuffType == type) return true;
        return false;
    }

    /// <summary>
    /// An id of 0 counts as found; only -1 means none.
    /// </summary>
    public bool CheckHasThisGodBuff(EGodType type) => GetThisGodBuffIndex(type) >= 0;

    /// <returns>The buff id, or -1 if the holder has no such spirit.</returns>
    public int GetThisGodBuffIndex(EGodType type) =>
        buffDictionary.Values.OfType<GodBuffBase>().FirstOrDefault(god => god.godKey == type)?.BuffId ?? -1;

    /// <summary>
    /// Spirits that are neither good nor bad are left out.
    /// </summary>
    public int GetPossessedGodCount() => buffDictionary.Values.Count(static buff => GodBuffBase.IsGoodGod(buff) || GodBuffBase.IsBadGod(buff));
}
