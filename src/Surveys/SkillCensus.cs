using System.Collections.Concurrent;

namespace ZarnGame.Surveys;

/// <summary>Finds the heroes' skills that a kind of computer player never uses.</summary>
public static class SkillCensus
{
    /// <summary>The lowest hero level that has each skill.</summary>
    public static List<CharCardLevelExcelEntity> Skills() => [.. RandomSetup.HeroLevels().DistinctBy(static level => level.ActiveSkillID)];

    /// <summary>Lets the contestant play each skill's hero against random play until it uses the skill.</summary>
    /// <returns>The classes of the skills that it used in none of the battles.</returns>
    public static List<string> FindUnused(string contestant, RandomSetup setup, int firstSeed, int mostBattles)
    {
        var unused = new ConcurrentBag<string>();
        Parallel.ForEach(Skills(), hero =>
        {
            if (!Enumerable.Range(firstSeed, mostBattles).Any(seed => UsesSkill(new Contestant(contestant) { Hero = hero }, setup, seed)))
                unused.Add(BaseCardExcelManager.Instance.GetDataByID(hero.ActiveSkillID)!.cardFunctionID);
        });
        return [.. unused.Order(StringComparer.Ordinal)];
    }

    private static bool UsesSkill(Contestant contestant, RandomSetup setup, int seed)
    {
        var battle = new ContestBattle(seed, setup.MakeWithoutBlessings, contestant, new Contestant("Random"));
        battle.Play(seed, static (_, _) => { }, until: HasUsedSkill);
        return HasUsedSkill();

        bool HasUsedSkill() => battle.pastPIAQueue.Any(action => action is UseActiveSkillPIAction && battle.PlayerAt(action.playerIndex) == contestant);
    }
}
