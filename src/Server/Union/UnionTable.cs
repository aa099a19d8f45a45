namespace ZarnGame.Server;

/// <summary>The unions by key. Other features go through <see cref="Unions"/>, which also founds the computer unions when they are asked for.</summary>
internal sealed class UnionTable : RecordTable<int, UnionRecord>
{
    public UnionTable() : base("unions")
    {
        Index("names", static union => ComputerUnions.SearchTextOf(union.Settings.Name).ToLowerInvariant());
        Index("members", static union => union.MemberKeys.Count);
        Index("trophies", static union => union.Settings.TrophyRequired);
        Index("is_open", static union => union.Settings.JoinType != (int)UnionJoinType.RejectAll && !union.Data.IsFull);
        Index("points_today", static union => union.Members.Sum(static member => member.DonationPointAcquiredDaily));
    }

    public bool IsNameTaken(string name, int exceptKey = 0) => Count($"WHERE names = {name.ToLowerInvariant()} AND key != {exceptKey}") > 0;
}
