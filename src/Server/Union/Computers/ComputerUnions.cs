using System.Collections;
using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// The twelve unions of the computer accounts, from the weakest to the strongest. Each is founded when it is first needed. Every sixth account
/// stays out of them, to join the unions that people found.
/// </summary>
public sealed class ComputerUnions : ServerService
{
    /// <summary>They have the keys from 1 to this.</summary>
    public const int Count = 12;

    private const int Size = 7;
    private const int FreeEvery = 6;
    private const string TextCategory = "ComputerUnion";

    /// <summary>A union gives up ordinary members to people's unions while it has more than this.</summary>
    private const int SmallestSize = 4;

    private static readonly IReadOnlyList<UnionTitle> TopTitles = [UnionTitle.Leader, UnionTitle.Co_leader, UnionTitle.Elder];

    /// <summary>The numbers of the profiles that found the unions, <see cref="Size"/> to each.</summary>
    private static readonly IReadOnlyList<int> Founders =
        [.. Enumerable.Range(0, ComputerProfile.Count).Where(static number => number % FreeEvery != FreeEvery - 1).Take(Count * Size)];

    private ComputerPlayers Computers => Get<ComputerPlayers>();

    /// <summary>Their names and descriptions in every language, by id.</summary>
    private static IEnumerable<KeyValuePair<string, string>> Texts =>
        Localizer.Languages.SelectMany(static language => LocalizationConverter.GetLanguage(language)?.GetValueOrDefault(TextCategory) ?? []);

    /// <summary>A person can't take the name of a union that isn't founded yet.</summary>
    internal static bool IsNameReserved(string name) => Texts.Any(text => text.Value.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>What finds a union by its name: for one of these, the name that each reader sees.</summary>
    internal static string SearchTextOf(string name) => Texts.FirstOrDefault(text => text.Value == name).Key is { } id
        ? string.Join('\n', Texts.Where(text => text.Key == id).Select(static text => text.Value))
        : name;

    /// <summary>Founds all of them, or reads them after a restart; <c>null</c> if they are in memory.</summary>
    internal Preparation? Missing() => Missing(Enumerable.Range(1, Count));

    /// <summary>The same for the unions of these accounts.</summary>
    internal Preparation? MissingHomes(IEnumerable<ComputerProfile> profiles) => Missing(profiles.Select(static profile => HomeOf(profile)).OfType<int>());

    internal void FoundAll()
    {
        for (var key = 1; key <= Count; key++) Found(key);
    }

    /// <returns>False if all have been founded.</returns>
    internal bool FoundNext() => Enumerable.Range(1, Count).Any(key => Found(key) != null);

    internal void FoundHomeOf(string playerKey)
    {
        // Finding the profile takes a query, which boards would make for each account that has no union.
        if (!Enumerable.Range(1, Count).All(IsFounded) && Computers.ProfileOf(playerKey) is { } profile && HomeOf(profile) is { } key) Found(key);
    }

    /// <returns><c>null</c> unless this is the key of a computer union that has never been founded.</returns>
    internal UnionRecord? Found(int key)
    {
        if (key is < 1 or > Count || IsFounded(key)) return null;
        Get<Founded>().Put(key, new Founding { Time = Now });

        var profiles = FoundersOf(key);
        var accounts = profiles.ConvertAll(Computers.AccountOf);
        var union = Get<UnionMembership>().Found(accounts[0], SettingsOf(key, profiles[^1]), key);
        foreach (var (rank, account) in accounts.Index())
        {
            if (rank > 0) Get<UnionMembership>().Add(union, account, rank < TopTitles.Count ? TopTitles[rank] : UnionTitle.Member);
            var (member, random) = (union.Member(account.Key)!, profiles[rank].NewRandom());
            member.JoinUnionTime = Now.AddDays(-random.Next(20, 200));
            member.TotalDonatePoint = random.Next(5, 60) * key;
        }
        return union;
    }

    /// <summary>A computer account that would like to join this union; <c>null</c> if there is none.</summary>
    internal Account? FindRecruit(UnionRecord union)
    {
        var rating = (int)union.MemberKeys.Average(key => Accounts.Peek(key)!.Player.ELO);
        var profiles = Computers.Profiles.Where(profile => profile.RatingOn(Now) >= union.Settings.TrophyRequired)
            .OrderBy(static profile => Founders.Contains(profile.Number)).ThenBy(profile => Math.Abs(profile.HomeRating - rating));
        foreach (var account in profiles.Select(Computers.AccountOf))
        {
            // Those who were sent away or turned down don't come back.
            if (union.Data.pendingMember.Contains(account.Key) || union.FormerRecruits.Contains(account.Key)) continue;
            if (Get<Unions>().Of(account) is not { } home) return account;
            if (home is { Key: <= Count, MemberKeys.Count: > SmallestSize } && home.Member(account.Key)!.Title == UnionTitle.Member)
            {
                Get<UnionMembership>().Remove(home, account);
                Get<UnionLogs>().AddNotice(home, UnionNotice.LeaveUnion, account.Player);
                Get<Unions>().Announce(home);
                return account;
            }
        }
        return null;
    }

    /// <summary>The key of the union that the account helps to found, if any.</summary>
    private static int? HomeOf(ComputerProfile profile) => Founders.ToList().IndexOf(profile.Number) is >= 0 and int place ? place / Size + 1 : null;

    private Preparation? Missing(IEnumerable<int> keys) => keys.Distinct().Where(key => !IsReady(key)).ToList() is { Count: > 0 } missing
        ? Preparation.OnLoop($"computer unions {string.Join(' ', missing)}", MakeReady(missing))
        : null;

    private bool IsReady(int key) => Get<UnionTable>().IsInMemory(key) && IsFounded(key);

    private IEnumerable MakeReady(List<int> keys)
    {
        foreach (var key in keys)
        {
            foreach (var pause in Computers.MakeReady(IsFounded(key) ? [] : FoundersOf(key))) yield return pause;
            Get<Unions>().Peek(key);
            yield return null;
        }
    }

    private bool IsFounded(int key) => Get<Founded>().Peek(key) != null;

    /// <summary>The strongest first.</summary>
    private List<ComputerProfile> FoundersOf(int key) =>
        [.. Founders.Skip((key - 1) * Size).Take(Size).Reverse().Select(number => Computers.Profiles[number])];

    private static string TextOf(string part, int key) => Localizer.GetLocalization(TextCategory, $"{part}{key}");

    private static UnionDBEntity SettingsOf(int key, ComputerProfile weakest) => new()
    {
        Name = TextOf("Name", key),
        Description = TextOf("Description", key),
        IconName = UnionBadges.Names[key * 7 % UnionBadges.Names.Count],
        JoinType = (int)(key == Count ? UnionJoinType.RejectAll : key % 3 == 0 ? UnionJoinType.NeedAdmission : UnionJoinType.AcceptAll),
        // Three arenas below its members, so that a newcomer has a choice.
        TrophyRequired = ArenaExcelManager.Instance.GetDataByLv(Math.Max(1, weakest.Arena.arenaLv - 3), EArenaType.Standard)!.minELO,
        Location = key * 5 % LocationExcelManager.Instance.Count,
    };

    /// <summary>The unions that have been founded; one that was dissolved stays away.</summary>
    private sealed class Founded() : RecordTable<int, Founding>("computer_unions");

    [ProtoContract]
    private sealed class Founding
    {
        [ProtoMember(1)] public DateTime Time { get; set; }
    }
}
