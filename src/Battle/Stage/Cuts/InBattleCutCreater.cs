namespace ZarnGame.Battle;

/// <summary>Makes the steps that open a battle, by the names that the game's data lists.</summary>
public class InBattleCutCreater : Singleton<InBattleCutCreater>, ICutCreater
{
    private ICutCreaterHelper? _helper;

    public InBattleCutCreater() => CutHelperManager.Instance.RegisterReplace(CutHelperManager.InBattleCut, ReplaceCutHelper);

    public List<ICut> CreateCut() => [.. (_helper ?? DefaultInBattleCutCreaterHelper.Instance).CutNames.Select(name => new DummyCut(name))];

    public void ReplaceCutHelper(ICutCreaterHelper helper) => _helper = helper;

    /// <summary>What holds until the list is loaded.</summary>
    public class DefaultInBattleCutCreaterHelper : Singleton<DefaultInBattleCutCreaterHelper>, ICutCreaterHelper
    {
        private readonly List<string> _cutNames = ["PlayerCreate", "PlayerBarTween"];

        public List<string> CutNames => _cutNames;
    }
}
