using Engine;

namespace ZarnGame.Battle;

/// <summary>Before a battle: the blessings that its start rule can offer.</summary>
public class BattleBlessInfoPanel : UIPopupBase
{
    [Part] public Text txtTitle = null!;
    [Part] public Text txtRule = null!;
    [Part] public SceneObject singleObjectPrefab = null!;
    [Part] public Transform grid = null!;

    /// <summary>Describes the blessing that was clicked last.</summary>
    [Part] public BattleBlessSingleObject CurrentSelectedBless = null!;

    public void SetData(BattleStartRuleExcelEntity? startRule)
    {
        txtTitle.Content = startRule?.Name ?? "";
        txtRule.Content = startRule?.Desc ?? "";
        var ids = startRule?.strRuleParams ?? [];
        CurrentSelectedBless.Object.Active = ids.Count > 0;
        BlessItems.Show(ids, allowed: int.MaxValue, singleObjectPrefab, grid, CurrentSelectedBless);
    }

    public void OnClick_Close() => OverlapUIManager.Instance.ClosePopupDirectly<BattleBlessInfoPanel>();
}
