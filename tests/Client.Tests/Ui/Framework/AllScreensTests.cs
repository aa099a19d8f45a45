namespace ZarnGame;

public sealed class AllScreensTests : InterfaceFixture
{
    public static TheoryData<string> Names => [.. ElementClasses.Names];

    /// <summary>A class without template, or a template without its parts, would show only when a player gets there.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void EveryScreenHasATemplateWithContentToShow(string name)
    {
        var type = ElementClasses.Find(name)!;
        var element = Manager.GetPanel(type, type.IsSubclassOf(typeof(UIPanelBase)) ? EUIPanelType.Panel : EUIPanelType.Popup);
        Assert.True(element.container != null);
        Assert.False(element.IsShow);
        Assert.Empty(StaticDataGetter.Templates.Faults);
    }
}
