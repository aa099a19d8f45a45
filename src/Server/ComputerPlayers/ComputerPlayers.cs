using System.Collections;
using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// The server's own accounts, so that a person alone finds opponents. Each is made when it is first needed, and is brought up to date when it
/// is first needed on a day.
/// </summary>
public sealed class ComputerPlayers : ServerService
{
    private const string SeedCounter = "computer-players/seed";

    /// <summary>An opponent is drawn from this many whose rating is nearest.</summary>
    private const int Choices = 6;

    /// <summary>After this many battles a player may meet the same hero again.</summary>
    private const int HeroesApart = 2;

    /// <summary>How much stronger the opponents get for each point of a winning streak above 1.</summary>
    private const int RatingPerStreak = 15;

    private List<ComputerProfile>? profiles;

    public IReadOnlyList<ComputerProfile> Profiles => profiles ??= MakeProfiles();

    /// <summary>All accounts, for boards and searches. The first call on a server, and the first of a day, takes some time.</summary>
    public List<Account> All() => [.. Profiles.Select(AccountOf)];

    /// <summary><c>null</c> for the key of a person or a guest.</summary>
    public ComputerProfile? ProfileOf(string playerKey) =>
        Get<Roster>().Keys($"WHERE player_key = {playerKey}") is [int number] ? Profiles[number] : null;

    /// <summary>The account, free to be changed.</summary>
    public Account AccountOf(ComputerProfile profile)
    {
        var account = KeyOf(profile) is { } key ? Accounts[key] : Create(profile);
        if (!IsUpToDate(account)) LiveUpToToday(account, profile);
        return account;
    }

    /// <summary>Makes these accounts ready to be shown, which takes them and their unions; <c>null</c> if all are.</summary>
    public Preparation? Missing(IEnumerable<ComputerProfile> profiles)
    {
        List<ComputerProfile> wanted = [.. profiles];
        return wanted.TrueForAll(IsReady)
            ? Get<ComputerUnions>().MissingHomes(wanted)
            : Preparation.OnLoop($"computer accounts {string.Join(' ', wanted.Select(static profile => profile.Number))}", MakeReady(wanted));
    }

    /// <inheritdoc cref="Missing(IEnumerable{ComputerProfile})"/>
    public Preparation? Missing(int arenaLevel) => Missing(Profiles.Where(profile => profile.Arena.arenaLv == arenaLevel));

    /// <summary>The same account for reading only.</summary>
    public Account PeekAt(ComputerProfile profile) =>
        KeyOf(profile) is { } key && Accounts.Peek(key) is { } account && IsUpToDate(account) ? account : AccountOf(profile);

    /// <summary>Makes the account if it doesn't exist yet.</summary>
    public string PlayerKeyOf(ComputerProfile profile) => KeyOf(profile) ?? AccountOf(profile).Key;

    /// <summary>A computer account's entry for a mode, with its one deck.</summary>
    public Participant Seat(ComputerProfile profile, BattleMode mode) => Seat(PeekAt(profile), profile.Personality.personalityID, mode);

    public static Participant Seat(Account account, string personalityId, BattleMode mode)
    {
        var deckKey = account.Data.playerDeck!.Keys.First();
        return new Participant(mode.MakeEntry(account, deckKey, []), deckKey, personalityId);
    }

    /// <summary>An account beside the hundred, for an opponent whom a player has befriended. It has no profile, and its rating stays as it is.</summary>
    public Account CreateGuest(AI_PersonalityExcelEntity personality, string name)
    {
        var equipment = EquipmentOf(personality);
        var account = Accounts.Create(isComputer: true);
        Equip(account, personality, equipment, name, personality.AI_ELO);
        account.Player.ELO = account.Player.HighestELO = Math.Max(0, personality.AI_ELO);
        account.Player.lastLoginTime = account.Player.lastLoginOrLogoutTime = Now;
        return account;
    }

    /// <summary>
    /// An account of about the first player's strength, whom none of the seated has met lately, with a hero that the dispatcher wants. Its hero is another
    /// one than those of everybody seated and of the player's last opponents, for else one battle feels like the next.
    /// </summary>
    public Participant PickOpponent(BattleMode mode, IReadOnlyList<Participant> seated)
    {
        var player = seated[0].Entry;
        int elo = player.eloValue, aim = elo + (int)((player.straightWinIndicator - 1) * RatingPerStreak);
        HashSet<string?> avoided = [.. seated.SelectMany(static seat => (seat.Entry.blockPlayerList ?? []).Append(seat.Key))];
        var near = Profiles.OrderBy(profile => Math.Abs(profile.RatingOn(Now) - aim))
            .Where(profile => !avoided.Contains(KeyOf(profile))).Take(Choices).ToList();
        var seen = seated.Select(static seat => seat.Entry.playerInfo.playerDeck.CharacterCardId)
            .Concat((player.blockPlayerList ?? []).TakeLast(HeroesApart).Select(ProfileOf).OfType<ComputerProfile>().Select(HeroOf)).ToHashSet();
        if (near.FindAll(profile => !seen.Contains(HeroOf(profile))) is { Count: > 0 } others) near = others;

        var arenaLevel = ArenaExcelManager.Instance.GetDataByELO(elo, EArenaType.Standard)?.arenaLv ?? 1;
        var heroes = new AIDispatcher().GetPossibleCharCardGroup(arenaLevel, player.straightWinIndicator, player.playerInfo.playerDeck.CharacterCardId);
        // Those with a wanted hero count twice.
        near.AddRange(near.FindAll(profile => heroes.Contains(HeroOf(profile))));
        var rival = RandomGenerator.GetRandomOneElementFromList(near)!;
        // A player may have taken a computer player's name since.
        while (BattleMode.IsNameSeated(PeekAt(rival).Player.AccountName, seated) && near.Exists(other => other != rival))
        {
            near.RemoveAll(other => other == rival);
            rival = RandomGenerator.GetRandomOneElementFromList(near)!;
        }
        return Seat(rival, mode);
    }

    /// <summary>A ladder battle between this account and another computer account of its arena.</summary>
    internal (BattleSetting Setting, List<Participant> Seated) ArrangeDuel(ComputerProfile profile)
    {
        var mode = Get<RankedMode>();
        var rival = RandomGenerator.GetRandomOneElementFromList([.. Profiles.Where(other => other != profile && other.Arena == profile.Arena)])!;
        List<Participant> seated = [Seat(profile, mode), Seat(rival, mode)];
        return (BattleRooms.MakeSetting(mode, seated), seated);
    }

    private bool IsReady(ComputerProfile profile) => KeyOf(profile) is { } key && Accounts.IsInMemory(key) && IsUpToDate(Accounts.Peek(key)!);

    private bool IsUpToDate(Account account) => account.Player.lastLoginTime.Date == Now.Date;

    /// <summary>Makes, updates or reads those of the accounts that need it, one in each piece of a <see cref="Preparation"/>.</summary>
    internal IEnumerable MakeReady(IEnumerable<ComputerProfile> profiles)
    {
        foreach (var profile in profiles.Where(profile => !IsReady(profile)))
        {
            PeekAt(profile);
            yield return null;
        }
    }

    private string? KeyOf(ComputerProfile profile) => Get<Roster>().Peek(profile.Number)?.PlayerKey;

    private static int HeroOf(ComputerProfile profile) =>
        AI_UsingDeckExcelManager.Instance.GetDeckData(profile.Personality.usingDeckID)!.Find(static row => row.CardOrder < 0)!.CardID;

    /// <summary>Any hero that its arena has unlocked: neighbours on a board mostly play the same hero, and shouldn't all look alike.</summary>
    private static int PortraitOf(ComputerProfile profile)
    {
        var heroes = BaseCardExcelManager.Instance.GetAllowCardListByArenaUnderArenaLv(profile.Arena.arenaLv, EArenaType.Standard)
            .FindAll(static card => card.cardType == ECardType.Character);
        return heroes[profile.Number % heroes.Count].id;
    }

    private List<ComputerProfile> MakeProfiles()
    {
        var counters = Get<CounterTable>();
        if (counters.ValueOf(SeedCounter) == null)
        {
            counters.Set(SeedCounter, RandomGenerator.Instance.Next());
            Server.OnRollback(() => profiles = null);
        }
        return [.. Enumerable.Range(0, ComputerProfile.Count).Select(number => new ComputerProfile(number, (int)counters.ValueOf(SeedCounter)!))];
    }

    private Account Create(ComputerProfile profile)
    {
        var (random, equipment, name) = (profile.NewRandom(), (AIPlayerDataPlusDeck?)null, "");
        // Before there is an account, because the search for a free name would have to store it.
        RandomGenerator.RunWith(random, () =>
        {
            equipment = EquipmentOf(profile.Personality);
            name = FreeName();
        });
        var account = Accounts.Create(isComputer: true);
        Get<Roster>().Put(profile.Number, new Member { PlayerKey = account.Key });
        RandomGenerator.RunWith(random, () => Equip(account, profile.Personality, equipment!, name, profile.HomeRating));
        account.Player.PortraitID = PortraitOf(profile);
        return account;
    }

    private static AIPlayerDataPlusDeck EquipmentOf(AI_PersonalityExcelEntity personality) =>
        new(personality.personalityID, ignoreExcelLv: false, shouldShuffle: true);

    private void Equip(Account account, AI_PersonalityExcelEntity personality, AIPlayerDataPlusDeck equipment, string name, int rating)
    {
        var player = account.Player;
        foreach (var (cardId, card) in equipment.playerOwnCard)
        {
            card.PlayerKey = account.Key;
            card.CardPiece = GameDefinitions.Instance.MIN_PIECE_TO_ACTIVATE_CHAR_CARD;
            card.UnlockTime = Now;
            account.Data.playerCard![cardId] = card;
        }
        var deck = account.Data.playerDeck!.Values.First();
        deck.CharacterCardId = player.PortraitID = equipment.deck.CharacterCardId;
        deck.StoreCardList(equipment.deck.GetCardsList());
        account.Data.playerLastBattleDeck = new LastBattleDeckDBEntity(new DeckDBEntity(deck));

        player.AccountName = name;
        player.IsFirstTimeToChangeName = false;
        player.AccountLevel = personality.AccountLv;
        player.AICardUsageLimit = EAICardUsageLimit.Rank4;
        player.TotalPlayCount = rating / 2 + RandomGenerator.nextInt(1, 12);
        player.WinCount = player.TotalPlayCount * RandomGenerator.nextInt(45, 62) / 100;
    }

    private string FreeName()
    {
        AINameGenerator.Instance.Init(Localizer.LanguageName);
        return AINameGenerator.Instance.GetRandomName(name => Accounts.Count($"WHERE name = {name.ToLowerInvariant()}") > 0);
    }

    /// <summary>The ratings that the day's real battles bring last until the next day.</summary>
    private void LiveUpToToday(Account account, ComputerProfile profile)
    {
        const int BattlesPerDay = 2;
        var player = account.Player;
        var days = player.lastLoginTime == default ? 0 : Math.Max(0, (Now.Date - player.lastLoginTime.Date).Days);
        player.TotalPlayCount += days * BattlesPerDay;
        player.WinCount += days;
        player.ELO = profile.RatingOn(Now);
        player.HighestELO = Math.Max(player.HighestELO, player.ELO);
        player.lastLoginTime = player.lastLoginOrLogoutTime = Now;
        if (Get<PartySeasons>().Current() is { } season)
        {
            var record = account.Data.ffaPlayerData ??= new MultiFFA_PlayerDBEntity();
            record.mainkey = season.key;
            record.nowElo = profile.PartyRatingOn(Now, season);
        }
    }

    /// <summary>The accounts that have been made, by profile number.</summary>
    private sealed class Roster : RecordTable<int, Member>
    {
        public Roster() : base("computer_players") => Index("player_key", static member => member.PlayerKey);
    }

    [ProtoContract]
    private sealed class Member
    {
        [ProtoMember(1)] public string PlayerKey { get; set; } = "";
    }
}
