/*
 * Checks that BattleCardCommandDisplayer puts the questions of a command in order and stops at the
 * first refusal. The nested views stand in for the target, dice and confirm interfaces: each runs
 * its Answer, which notes its name in asked and refuses if that name is the one under test.
 */
using Engine;

namespace ZarnGame;

public sealed class CardCommandTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly List<string> asked = [];

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(typeof(UICardDiceCommand), "", "target dice confirm")]
    [InlineData(typeof(UICardDiceCommand), "dice", "target dice")]
    [InlineData(typeof(UICardConfirmCommand), "", "confirm")]
    [InlineData(typeof(UIDisplayInfoOnly), "", "confirm")]
    [InlineData(typeof(OtherCommand), "", "")]
    public async Task EachCommandAsksItsQuestionsUntilOneIsRefused(Type type, string refused, string questions)
    {
        var thing = new SceneObject("Displayer");
        thing.AddComponent<CanvasGroup>();
        var displayer = (BattleCardCommandDisplayer)thing.AddComponent(new BattleCardCommandDisplayer
        {
            _confirmUI = new ConfirmView { Answer = Ask("confirm") },
            _diceUI = new AnsweringView { Answer = Ask("dice") },
            _targetUI = new TargetView { Answer = Ask("target") },
        });

        // The result is true when nothing was refused, which includes a command that asks no
        // question at all.
        Assert.Equal(refused == "", await displayer.HandleCommand((IUICardCommand)Activator.CreateInstance(type)!));
        Assert.Equal(questions, string.Join(' ', asked));

        // The name is noted when the view is asked and not when Ask is called, so the list shows
        // the order of the questions.
        Func<bool> Ask(string name) => () =>
        {
            asked.Add(name);
            return name != refused;
        };
    }

    /// <summary>
    /// Derives from UICardConfirmCommand and still gets no question, so the displayer must go by a
    /// command's exact type.
    /// </summary>
    private sealed class OtherCommand : UICardConfirmCommand;

    private sealed class AnsweringView : UIBattleCardCommandBase
    {
        public Func<bool>? Answer { get; init; }

        /// <summary>
        /// The task is already complete, so the test can await the displayer without stepping the
        /// host.
        /// </summary>
        public override Task<bool> HandleCommand(CancellationToken token, IUICardCommand command) => Task.FromResult(Answer!());
    }

    private sealed class ConfirmView : UIBattleCardConfirmCommand
    {
        public Func<bool>? Answer { get; init; }

        public override Task<bool> HandleCommand(CancellationToken token, IUICardCommand command) => Task.FromResult(Answer!());
    }

    private sealed class TargetView : UIBattleCardTargetCommand
    {
        public Func<bool>? Answer { get; init; }

        public override Task<bool> HandleCommand(CancellationToken token, IUICardCommand command) => Task.FromResult(Answer!());
    }
}
