namespace ZarnGame.Client;

/// <summary>Players can't be blocked; the entry says so.</summary>
internal sealed class BlockAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.Block;

    public override void Run(SubMenuButton button) => Screens.ShowNotFinishPanel();
}
