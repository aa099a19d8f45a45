namespace ZarnGame;

/// <summary>The tab bar's way to the union.</summary>
internal sealed class UnionFeature : LobbyFeature
{
    public override string ButtonId => UnionGOPBase.ConstraintId;

    public override void OnClick()
    {
        Screens.GetPanel<UnionPanel>().SetNextOpenWithDefault(true, EUnionSubType.None);
        Screens.ShowPanel<UnionPanel>();
    }

    public override void UpdateButton(ButtonAnimationComponent_WithLevel button)
    {
        int total = 0;
        button.ShowHint(UnionPanel.unionData.hasUnionData && Screens.GetPanel<UnionPanel>().AnyHintHasShow(out total, out _), total);
    }
}
