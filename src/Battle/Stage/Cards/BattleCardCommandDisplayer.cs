using Engine;

namespace ZarnGame.Battle;

/// <summary>Asks one after another all that a card wants to know before it is used.</summary>
public class BattleCardCommandDisplayer : Component
{
    [Part] public UIBattleCardConfirmCommand _confirmUI = null!;
    [Part] public UIBattleCardCommandBase _diceUI = null!;
    [Part] public UIBattleCardTargetCommand _targetUI = null!;
    [NotCopied] private readonly List<UIBattleCardCommandBase> _commandList = [];
    [NotCopied] private CancellationTokenSource? _cts;

    /// <returns>Whether the player went through all questions.</returns>
    public async Task<bool> HandleCommand(IUICardCommand command)
    {
        CardCommandChangeEvent change = new();
        foreach (var view in GetCommands(command).ToList())
        {
            var token = TaskUtil.RefreshToken(ref _cts);
            change.Command = command;
            EventSystem<CardCommandChangeEvent>.Instance.SendEvent(change);
            // The answers can come up where the player is still clicking on a card, or on the answer before.
            GetComponent<CanvasGroup>()!.TakesRunsFrom = Object.World.Clock.RealTime;
            if (!await view.HandleCommand(token, command)) return false;
        }
        return true;
    }

    public List<UIBattleCardCommandBase> GetCommands(IUICardCommand command)
    {
        _commandList.Clear();
        // The exact class: a dice command is a confirm command, too.
        if (command.GetType() == typeof(UICardDiceCommand)) _commandList.AddRange([_targetUI, _diceUI, _confirmUI]);
        else if (command.GetType() == typeof(UICardConfirmCommand) || command.GetType() == typeof(UIDisplayInfoOnly)) _commandList.Add(_confirmUI);
        return _commandList;
    }

    protected override void OnDestroyed() => TaskUtil.CancelToken(ref _cts);
}
