namespace ZarnGame.Surveys;

/// <summary>What each blessing is worth: the duels that its owner wins against somebody with the same deck and mind, and no blessing.</summary>
public static class BlessingSurvey
{
    public static IEnumerable<string> Run(int firstSeed, int duelsOfEach)
    {
        // From here on the usual computer players make good use of their cards.
        const int LeastRating = 300;
        var minds = AI_PersonalityExcelManager.Instance.GetLadder().FindAll(static row => row.AI_ELO >= LeastRating && row.classExcelID == "Standard");
        return BlessExcelManager.Instance.GetList().Select(bless =>
        {
            var wins = BalanceSurvey.Sample(firstSeed, duelsOfEach, seed => IsWon(seed, BalanceSurvey.Pick(minds), bless.blessId));
            return $"{bless.blessId}: wins {BalanceSurvey.Percent(wins, static isWon => isWon)}";
        });
    }

    private static bool IsWon(int seed, AI_PersonalityExcelEntity mind, string blessing)
    {
        var owner = seed % 2;
        Contestant first = BalanceSurvey.AtOwnLevel(mind), second = BalanceSurvey.AtOwnLevel(mind);
        var battle = new ContestBattle(seed, () =>
        {
            var setting = BalanceSurvey.MakeDuel(mind.AI_ELO);
            setting.startRule = new()
            {
                startRuleType = EBattleStartRuleType.BlessSelection,
                byPlayersParams = new() { [owner] = [blessing], [1 - owner] = [GameDefinitions.Instance.EMPTY_BLESS_NAME] },
                byPlayerAllowCount = new() { [0] = 1, [1] = 1 },
            };
            return setting;
        }, first, second);
        return battle.Play(seed, static (_, _) => { }) is { } winner && ReferenceEquals(winner, battle.PlayerAt(owner));
    }
}
