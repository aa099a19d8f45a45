using Engine;

namespace ZarnGame;

public sealed class BattleLoudnessTests
{
    private const int Minutes = 3;

    [Fact]
    public void ABattleIsHeardWithoutStrainAndNeverCut()
    {
        using var host = new HeadlessHost(320, 180) { Seed = 5 };
        var mixer = new Mixer();
        host.World.System<SoundSystem>().Mixer = mixer;
        LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        ClientDataController.Instance.clientLocalData.voice_on = false;
        LocalBattleScene.Start(new OwnBattle(), new RandomSetup(Players: 2).Make());

        var meter = new LoudnessMeter();
        var samples = new short[2 * (int)(Mixer.Rate * HeadlessHost.FrameTime)];
        for (var frame = 0; frame < Minutes * 60 / HeadlessHost.FrameTime; frame++)
        {
            host.Step();
            PrepareSounds();
            mixer.Fill(samples);
            meter.Add(samples);
        }
        // How much happens in three minutes depends on the cards that are drawn.
        Assert.InRange(meter.Whole, -21, -17);
        Assert.InRange(meter.TruePeak, -6, -1);
    }

    /// <summary>A worker renders them in the machine's time, but here the battle passes faster.</summary>
    private static void PrepareSounds()
    {
        foreach (var source in AudioManager.Instance.Object.GetComponentsInChildren<AudioSource>()) source.Clip!.Prepare().GetAwaiter().GetResult();
    }

    /// <summary>The computer plays the seat of the player at this device, who would see and hear all this.</summary>
    private sealed class OwnBattle : ClientLocalAIBattleController
    {
        public override bool ShouldShowUI => true;

        public override void SetInputs(string yourAccountID)
        {
            base.SetInputs(yourAccountID);
            inputTypes[0] = BattleInputType.Connection_AI_Self;
        }

        /// <summary>There is no server to which this seat could send its inputs.</summary>
        protected override void OnAsked()
        {
            base.OnAsked();
            playerInputs[0].handler = new LocalPlayerInputHandler(playerInputs[0]);
        }
    }
}
