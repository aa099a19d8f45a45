/*
 * Plays a simulated list of actions on the board until its token is cancelled, then checks that no
 * trace is left. While it runs, the dummy must exist and no sound source may appear. After the
 * cancel, the dummy is gone and the number of tokens and the rival's life are as before.
 */
using Engine;

namespace ZarnGame;

public sealed class PreviewTests : ShownActions
{
    [Fact]
    public void APreviewTakesAllThatItShowedWithIt()
    {
        var (dummy, slot) = (Guid.NewGuid(), Board.runtimeModel.players[1].currentSlot!);
        var next = slot.neighborSlot.Values.First();
        var before = Board.transPlayers.Children.Count;
        List<DisplayActionBase> actions =
        [
            new CreatePlayerCharacterDummyDA(dummy, Board.runtimeModel.players[1].characterCard.cardId,
                "", slot.x, slot.y, EDirection.Right, TeamType.Opponent),
            new PutEffectOnPlayerDummyDA(dummy, GameDefinitions.Instance.VampIdle, TeamType.Opponent),
            new JumpMovePlayerCharacterDummyDA(dummy, slot.x, slot.y, next.x, next.y, EDirection.Right),
            new ReceiveDamageDA(1, new DamageData { originValue = 1600 }),
            new CreateSmokeDA(next.x, next.y, TriggerEvent.SmallBoom, triggerInMiddle: true),
            new RemovePlayerCharacterDummyDA(dummy),
            new SimulationDelayDA(200),
        ];
        using CancellationTokenSource end = new();
        Board.SimulateDisplayActions(end.Token, actions);
        Host.Wait(0.1);
        Assert.True(PlayerCharDummyManager.Instance.TryGetPlayerChar(dummy, out var stand));
        // Looks ten times over five seconds, so a sound from a later part of the preview is caught
        // as well.
        for (var i = 0; i < 10; i++)
        {
            Host.Wait(0.5);
            Assert.Empty(AudioManager.Instance.Object.GetComponentsInChildren<AudioSource>());
        }
        Assert.Equal(before + 1, Board.transPlayers.Children.Count);

        end.Cancel();
        Host.Wait(0.5);
        Assert.False(PlayerCharDummyManager.Instance.TryGetPlayerChar(dummy, out _));
        Assert.True(stand == null);
        Assert.Equal(before, Board.transPlayers.Children.Count);
        // The 1600 damage in the list was only for show and must not reach the model.
        Assert.Equal(Board.runtimeModel.players[1].info.maxLife, Board.runtimeModel.players[1].currentLife);
    }
}
