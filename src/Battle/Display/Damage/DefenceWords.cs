namespace ZarnGame.Battle;

/// <summary>Tells what has made a hit smaller or larger: "Pot Helmet -40% · Iron Curtain -25%".</summary>
internal static class DefenceWords
{
    /// <returns>An empty text for a hit that nothing has changed.</returns>
    public static string Of(DamageData hit) => string.Join(" · ", (hit.defenceShares ?? [])
        .Select(static share => (BuffExcelManager.Instance.GetDataByID(share.Buff.name)?.buffName, share.Percent))
        .Where(static share => !string.IsNullOrEmpty(share.buffName))
        .Select(static share => $"{share.buffName} {share.Percent:+0;-0}%"));
}
