namespace ZarnGame.Client;

/// <summary>Plays in battles that are only watched: it throws, walks and builds, and leaves its cards alone.</summary>
public class DemoBattleInput : WalkingBotInput
{
    protected override double ThinkingTime => RandomGenerator.nextFloat(2, 3);

    protected override (EWonderType Type, int Level) ChooseWonder(SelectBuildWonderDA question)
    {
        var (types, next) = (question.allowWonderType, question.originLevel + 1);
        if (types.Count > 1) return (types[RandomGenerator.nextInt(0, types.Count)], 1);
        return types.Count == 1 && ownPlayer.currentMana >= WonderActionGetter.Instance.GetCostOfLevelUpWonder(next)
            ? (types[0], next)
            : base.ChooseWonder(question);
    }
}
