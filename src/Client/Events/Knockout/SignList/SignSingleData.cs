namespace ZarnGame.Client;

/// <summary>An entry of the sign list.</summary>
/// <param name="participate"><c>null</c> for a player without a place in the bracket.</param>
public sealed record SignSingleData(KnockoutSignDBEntity signDBEntity, KnockoutParticipateDBEntity? participate, SmallPlayerData? smallPlayerData)
{
    /// <summary>Counts the entries that have a place, from 1; 0 for the others.</summary>
    public int sequence { get; private set; }

    /// <summary>The answer's entries, sorted and numbered.</summary>
    public static List<SignSingleData> ListOf(GetKnockoutSignListResponse response)
    {
        List<SignSingleData> entries = [.. response.signTable!.Values.Select(sign => response.participateTable!.GetValueOrDefault(sign.playerKey) is { } slot
            ? new SignSingleData(sign, slot, slot.smallData)
            : new SignSingleData(sign, null, response.otherPlayerData!.GetValueOrDefault(sign.playerKey))).Order(new SignSingleData_Comparer())];
        foreach (var (index, entry) in entries.Where(static entry => entry.participate is not null).Index()) entry.sequence = index + 1;
        return entries;
    }
}

/// <summary>By qualifying rank; within one rank those who have signed up come first, the earliest on top.</summary>
public sealed class SignSingleData_Comparer : IComparer<SignSingleData>
{
    public int Compare(SignSingleData? x, SignSingleData? y) => x is null || y is null ? 0 : OrderOf(x.signDBEntity).CompareTo(OrderOf(y.signDBEntity));

    private static (int, DateTime) OrderOf(KnockoutSignDBEntity sign) => (sign.playerOrder, sign.isSignUp ? sign.SignUpTime : DateTime.MaxValue);
}
