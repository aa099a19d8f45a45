namespace ZarnGame.Server;

/// <summary>What a computer account is like. It follows from number, seed and date alone, so it is known before the account is made.</summary>
/// <param name="Number">From 0; every ten share an arena level.</param>
public sealed record ComputerProfile(int Number, int Seed)
{
    public const int Count = 100;

    private const int PerArena = 10;

    /// <summary>Days in which a rating goes up and down once.</summary>
    private const double WaveDays = 23;

    public ArenaExcelEntity Arena => ArenaExcelManager.Instance.GetDataByLv(Number / PerArena + 1, EArenaType.Standard)!;

    /// <summary>The ten accounts of an arena are spread evenly over its ratings.</summary>
    public int HomeRating => Arena.minELO + (Arena.maxELO - Arena.minELO) * (2 * (Number % PerArena) + 1) / (2 * PerArena);

    public AI_PersonalityExcelEntity Personality => field ??=
        AI_PersonalityExcelManager.Instance.GetList().Where(static row => row.isOpen).MinBy(row => Math.Abs(row.AI_ELO - HomeRating))!;

    /// <summary>The first number of <see cref="NewRandom"/>. It is kept because a board asks a hundred accounts for it, and seeding is slow.</summary>
    public int Character => field == 0 ? field = NewRandom().Next() : field;

    /// <summary>A slow wave around the home rating that never leaves the arena.</summary>
    public int RatingOn(DateTime date)
    {
        var phase = DateOnly.FromDateTime(date).DayNumber / WaveDays + Character / (double)int.MaxValue;
        var swing = (Arena.maxELO - Arena.minELO) / 5;
        return Math.Clamp(HomeRating + (int)(swing * Math.Sin(phase * Math.Tau)), Arena.minELO, Arena.maxELO);
    }

    /// <summary>Climbs from almost nothing during a season's days of battle. How far depends on the strength, and on its zeal in that season.</summary>
    public int PartyRatingOn(DateTime date, MultiFFA_MainDBEntity season)
    {
        const double LeastZeal = 0.6;
        var days = (season.finishBattleTime - season.startTime).TotalDays;
        var share = Math.Clamp(((date.Date - season.startTime).TotalDays + 1) / days, 0, 1);
        var zeal = LeastZeal + new SeededRandom(unchecked(Character + season.key * 7919)).NextDouble();
        return (int)Math.Ceiling(HomeRating * zeal * share);
    }

    /// <summary>The same sequence at every call.</summary>
    public SeededRandom NewRandom() => new(unchecked(Seed + Number * 7919 * (Number + 31)));
}
