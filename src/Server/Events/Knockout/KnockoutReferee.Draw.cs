/*
 * Draws the bracket once sign-up is over and puts players into its matches. MissingEntrants has
 * the computer accounts made beforehand; Draw then chooses the entrants, fills up with computers,
 * shuffles them and creates the fights of all tiers. Place fills one side of a fight, for the
 * first tier from Draw and for later ones from Decide. A filled participateTable marks the run as
 * drawn, so Advance can ask again at any time without a second draw.
 */
namespace ZarnGame.Server;

public sealed partial class KnockoutReferee
{
    public bool IsDrawDue(KnockoutSeason season) => !season.IsDrawn && Now > season.SignUpPhase.finishTime;

    /// <summary>Makes the accounts for the free places; <c>null</c> if the draw has all that it needs.</summary>
    public Preparation? MissingEntrants(KnockoutSeason season)
    {
        List<KnockoutSignDBEntity> people = [.. season.Signs.Values.Where(static sign => sign.isSignUp)];
        var free = season.Row.GetRuleExcel()!.MaxFightPlayer - people.Count;
        // Passes the same people and count as SignUpComputers does later, so that the accounts
        // made here are the ones it picks from.
        return free <= 0 ? null : Get<ComputerPlayers>().Missing(CandidatesFor(season, people, free));
    }

    /// <summary>The people who have signed up get the places first; computer accounts of about their strength take the rest.</summary>
    private void Draw(KnockoutSeason season)
    {
        var places = season.Row.GetRuleExcel()!.MaxFightPlayer;
        List<KnockoutSignDBEntity> entrants = [.. season.Signs.Values.Where(static sign => sign.isSignUp).OrderBy(static sign => sign.playerOrder)
            .ThenBy(static sign => sign.SignUpTime)];
        foreach (var (index, sign) in entrants.Index())
        {
            // With 8 places and 10 people, indexes 8 and 9 lose their sign-up in the stored record
            // and are dropped below, but still get the notification flag.
            sign.isSignUp = index < places;
            sign.isShowSignUpNotify = EShowNotifyType.AllowToShow;
        }
        entrants.RemoveAll(static sign => !sign.isSignUp);
        entrants.AddRange(SignUpComputers(season, entrants, places - entrants.Count));
        // NewSign sets no order under this rule. Entrants are numbered first, since false sorts
        // before true, each group by falling rating. The computers must be in Signs already to be
        // counted.
        if (season.Row.GetRuleExcel()!.SignableRule == EKnockoutSignRule.SomePlayers)
        {
            foreach (var (index, sign) in season.Signs.Values.OrderBy(static sign => !sign.isSignUp).ThenByDescending(sign => RatingOf(sign.playerKey)).Index())
                sign.playerOrder = index + 1;
        }

        // The shuffle decides the pairings, as only the position in the list counts from here on.
        RandomGenerator.GetRandomSortList(entrants);
        var (bracket, lastKey) = (season.Bracket, 0);
        // Each tier has half the fights of the one before: 8 places give 4, 2 and 1, with keys 1
        // to 7. They must exist before Place looks them up.
        for (var tier = 1; places >> tier > 0; tier++)
        {
            for (var game = 0; game < places >> tier; game++)
                bracket.AddOrUpdateFight(new KnockoutFightDBEntity(season.Key, tier, game) { key = ++lastKey, totalFightCount = 1 });
        }
        foreach (var (position, sign) in entrants.Index())
        {
            bracket.participateTable[position] = new KnockoutParticipateDBEntity(season.Main, sign.playerKey) { key = position + 1, position = position };
            // Position 5 becomes the right side of game 2. Decide moves winners up by the same
            // halving.
            Place(season, bracket.getFight(1, position / 2)!, isLeft: position % 2 == 0, sign.playerKey);
        }
        bracket.RefreshPlayerKeyToParticipateData(force: true);
    }

    /// <summary>Twice as many as there are places, of about the people's strength.</summary>
    private List<ComputerProfile> CandidatesFor(KnockoutSeason season, List<KnockoutSignDBEntity> people, int count)
    {
        var profiles = Get<ComputerPlayers>().Profiles;
        // Without people the rating comes from a profile chosen by the season key, so repeated
        // calls start from the same one.
        var rating = people.Count > 0
            ? people.Average(sign => RatingOf(sign.playerKey))
            : profiles[new SeededRandom(season.Key).Next(profiles.Count)].HomeRating;
        return [.. profiles.OrderBy(profile => Math.Abs(profile.RatingOn(Now) - rating)).Take(2 * count)];
    }

    private List<KnockoutSignDBEntity> SignUpComputers(KnockoutSeason season, List<KnockoutSignDBEntity> people, int count)
    {
        var near = CandidatesFor(season, people, count);
        RandomGenerator.GetRandomSortList(near);

        var phase = season.SignUpPhase;
        // The list is filled at once, so each account is entered in Signs a single time, with a
        // sign-up time drawn from within the phase.
        return [.. near.Take(count).Select(Get<ComputerPlayers>().PeekAt).Select(account => season.Signs[account.Key] = new(season.Main, account.Player)
        {
            isSignUp = true, SignUpTime = phase.startTime + (phase.finishTime - phase.startTime) * RandomGenerator.nextDouble(0, 1),
        })];
    }

    /// <summary>Fills one side of a match, and reminds a person of it.</summary>
    /// <param name="playerKey"><c>null</c> if nobody will come.</param>
    private void Place(KnockoutSeason season, KnockoutFightDBEntity fight, bool isLeft, string? playerKey)
    {
        var status = playerKey == null ? EKnockoutFightPlayerStatus.EmptyPlayer : EKnockoutFightPlayerStatus.HasPlayer;
        var side = (status, playerKey ?? KnockoutFightDBEntity.Nobody);
        if (isLeft) (fight.leftPlayerStatus, fight.leftPlayerKey) = side;
        else (fight.rightPlayerStatus, fight.rightPlayerKey) = side;
        // An empty side counts as settled too. Advance oversees only fights with this status, and
        // Decide ignores others.
        if (fight is { leftPlayerStatus: not EKnockoutFightPlayerStatus.NotDetermined, rightPlayerStatus: not EKnockoutFightPlayerStatus.NotDetermined })
            fight.status = EKnockoutGameStatus.CanBePerform;
        if (playerKey == null || IsComputer(playerKey)) return;

        var start = season.Bracket.GetFightTime(fight.tier).Start;
        var notices = KnockoutFightNotifyExcelManager.Instance.GetList().ConvertAll(row => new KnockoutFightNotifyDBEntity(fight, isLeft, start, row));
        foreach (var notice in notices)
        {
            // Keys run on from the stored count: after 3 notices come 4 and 5. They stay unique as
            // long as none is removed.
            notice.key = season.Notices.Count + 1;
            season.Notices.Add(notice);
        }
        Server.Send(playerKey, new KnockoutFightTimeNotifyEvent(season.Key, notices));
    }
}
