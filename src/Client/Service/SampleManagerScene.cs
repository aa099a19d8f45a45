namespace ZarnGame.Client;

public sealed class SampleManagerScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var sample = Manager.ShowPanel<SampleManager>();
        Step("show the table", sample.OnClick_Show);
        Step("connect", sample.OnClick_Connect);
    }
}
