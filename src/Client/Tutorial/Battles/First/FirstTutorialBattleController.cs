namespace ZarnGame.Client;

/// <summary>A new player's first campaign, opened by a prologue instead of the versus screen.</summary>
public class FirstTutorialBattleController : ClientCustomizedBattleController
{
    protected override Type IntroType => typeof(TutorialProloguePopup);

    public override void InitHandler()
    {
        base.InitHandler();
        UseHandlers(typeof(ClientDAHandlerBase_FistTutorial<>));
    }
}
