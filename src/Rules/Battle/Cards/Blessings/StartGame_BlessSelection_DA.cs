namespace ZarnGame;

/// <summary>From here on the battle takes only blessing choices.</summary>
public class StartGame_BlessSelection_DA : DisplayActionBase
{
    public override void Execute(BattleModel model) => throw new NotImplementedException();
}
