namespace ZarnGame;

// How the player steers the battle screens. Each client has its own choice, and a server the defaults.
public partial class BattleController
{
    public static EBattleControlMethodType battleControlMethodType { get => Controls.Method; set => Controls.Method = value; }

    public static EBattelControlSimplifiedMode simplifiedMode { get => Controls.SimplifiedMode; set => Controls.SimplifiedMode = value; }

    private static ControlChoice Controls => GameContext.Current.Get<ControlChoice>();

    private sealed class ControlChoice
    {
        public EBattleControlMethodType Method { get; set; } = EBattleControlMethodType.Pellow;

        public EBattelControlSimplifiedMode SimplifiedMode { get; set; } = EBattelControlSimplifiedMode.Normal;
    }
}
