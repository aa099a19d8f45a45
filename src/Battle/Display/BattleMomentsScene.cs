/*
 * Plays single battle happenings on one opened board, each as a named step. Build opens the board,
 * reads both players' slots and then registers the steps; most go through the local Happens, which
 * makes an action and performs it there. The steps share the board, so they build on each other:
 * "out of the car" takes away the buff that "car" has added. "preview" alone hands a list of
 * actions, made by Ride, to the board's simulation instead of performing them.
 */
namespace ZarnGame.Battle;

/// <summary>Single things that happen in battles, as they are shown there.</summary>
public sealed class BattleMomentsScene : Scene
{
    private const int Arena = 2;
    private const int Buff = 40;

    protected override void Build()
    {
        InterfaceScene.MakeManager(Canvas);
        var board = ShownBoard.Open(Arena);
        // Read once while the scene is built, and both players must stand on a slot by then. Later
        // steps aim at these places, whatever has happened on the board since.
        var (own, rival) = (board.runtimeModel.players[0].currentSlot!, board.runtimeModel.players[1].currentSlot!);

        Happens("hit", static () => new ReceiveDamageDA(1, new DamageData { originValue = 1600 }));
        Step("guarded hit", () =>
        {
            // The buffs go on before the hit; in the other order it would be shown without them.
            board.Possess(1, new HelmetBuff(40), new WallBuff(3, 25, EBuffType.None, casterIndex: 1));
            board.Perform(new ReceiveDamageDA(1, new DamageData { originValue = 750, casterIndex = 0 }));
        });
        Happens("healed", static () => new ReceiveDamageDA(1, new DamageData { damageType = EDamageType.Heal, originValue = 400 }));
        Happens("drained", static () => new AbsorbEffectDA([1], 0));
        Happens("spirit", static () => new AddBuffDA(0, Buff, new GodAngelBuff(0, 3, default, 0, 0), showAnimation: true));
        Happens("time bomb", static () => new AddBuffDA(1, Buff, new TimeBombBuff(5, 0, 1, default, 0), showAnimation: true));
        // Buff + 1 is 41, which keeps the car apart from the spirit that player 0 already has
        // under 40. The next step removes the car by the same number.
        Happens("car", static () => new AddBuffDA(0, Buff + 1, new CarBuff(2, 0, 1), showAnimation: true));
        Happens("out of the car", static () => new RemoveBuffDA(0, Buff + 1));
        Happens("boom", () => new CreateSmokeDA(rival.x, rival.y, TriggerEvent.SmallBoom, triggerInMiddle: false));
        Happens("jump", () =>
            new TeleportToPosDA(0, own.x, own.y, rival.x, rival.y, EDirection.Right, isSkill: false, shouldShowDest: true, "", changeCharSortingLayer: true));
        Happens("tip", static () => new ShowOrHideMapSlotTipDA(nameof(MapSlotEffect_Add30Mana), isShow: true));
        Happens("tip gone", static () => new ShowOrHideMapSlotTipDA("", isShow: false));
        Step("preview", () => board.SimulateDisplayActions(default, Ride(board.runtimeModel.players[1], rival)));
        Happens("aside", static () => new GloveSlot_PlayerShiftDA(1, isAttacker: false, isShifting: true));
        Happens("back", static () => new GloveSlot_PlayerShiftDA(1, isAttacker: false, isShifting: false));
        Happens("passed bomb", () => new PassTimeBombBulletPerformanceDA("TimeBombBullet", new MapSlotCoordinate(rival.x, rival.y), 3));
        Happens("stronger", static () => new ChestSlotAtkBuffPerformanceDA(150, 1));
        Happens("chest", () => new PassChestSlotDA(1, MapSlotChestType.ChestLeft, new MapSlotCoordinate(rival.x, rival.y)));
        Happens("near", static () => new CameraControlDA(1, zoomInRatio: 0.6f, zoomInTime: 1));
        // A receiver of -1 stands for no player and makes the handler zoom out; it doesn't read
        // the ratio and time then.
        Happens("far", static () => new CameraControlDA(-1, 0, 0));
        Happens("gives up", static () => new ConcedeDA(1, EConcedeStatus.ConcedeConfirm, isPlayAnimation: true));
        Happens("end", static () => new GameOverDA(winnerRace: 0, isTimeUp: false, isSurrender: false, isForceByServer: false));

        // Takes a function, so that an action is made when its step runs, and anew if the step
        // runs again.
        void Happens(string name, Func<DisplayActionBase> action) => Step(name, () => board.Perform(action()));
    }

    /// <summary>A figure that stands for a player hops to the next slot.</summary>
    private static List<DisplayActionBase> Ride(PlayerBase player, MapGridSlot from)
    {
        // One id ties creating, moving and removing the figure together. The slot must have a
        // neighbour, else First throws.
        var (dummy, to) = (Guid.NewGuid(), from.neighborSlot.Values.First());
        return
        [
            new CreatePlayerCharacterDummyDA(dummy, player.characterCard.cardId, "", from.x, from.y, EDirection.Right, TeamType.Opponent),
            new JumpMovePlayerCharacterDummyDA(dummy, from.x, from.y, to.x, to.y, EDirection.Right),
            new SimulationDelayDA(1000),
            new RemovePlayerCharacterDummyDA(dummy),
        ];
    }
}
