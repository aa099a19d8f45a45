/*
 * Builds a battle's model and its views directly, without StartGame, so that a board can be looked
 * at or have single actions played on it. Open puts the board in the scene, SetUp fills the model
 * with map, players and NPCs, and Show makes a view for each of them. GiveTurn, Possess and
 * Perform work on the finished board, since they need the tokens and handlers made by then. Seats,
 * NPCs and wonders follow from fixed lists and index arithmetic.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A battle that has been set up and stands still.</summary>
public class ShownBoard : ClientLocalBattleController
{
    private static readonly (int Hero, string Name)[] Players = [(1121, "Alexandra"), (1171, "Kenta"), (1603, "Mirabel"), (1051, "Tilda")];

    private static readonly string[] Rides =
        ["Bus", "Train", "Car_RedNew", "BrellanCar", "Wolf", "Lion", "BeastRide_Rig", "Robot2",
            "Helicopter_Blue", "Car_GreenNew", "BattleShip", "Car_YellowNew"];

    /// <summary>
    /// Functions instead of objects, so that each board gets NPCs of its own, whose owners can be
    /// set without touching another board.
    /// </summary>
    private static readonly Func<NPCBase>[] Npcs =
    [
        static () => new BananaNPC(new DamageData()),
        static () => new RoadBlockNPC(),
        static () => new BasicBombNPC(new DamageData(), default, 3),
        static () => new SpringNPC(new DamageData(), 2),
        static () => new TrapFireNPC(new DamageData(), default, 3),
        static () => new TrapFireModifyNPC(new DamageData(), 3),
        static () => new SecurityRobotNPC(new DamageData(), 3, EDirection.Down, default),
        static () => new BombThrowerNPC(new DamageData(), default, 3),
        static () => new AirdropNPC(69, 1),
        static () => new TrapFreezeNPC(1, 3, new DamageData()),
        static () => new GodWealthNPC(25, 1),
        static () => new BombSuperNPC(new DamageData(), default, 3),
        static () => new GodDemonNPC(15, 1),
    ];

    /// <param name="seat">This device's player. From all seats but the first the board is seen mirrored.</param>
    public static ShownBoard Open(int arena, int seat = 0)
    {
        ShownBoard board = new();
        Open(board, arena, seat);
        return board;
    }

    /// <summary>
    /// Takes the board from the caller, so that a derived class can be opened in the same way.
    /// </summary>
    public static void Open(ShownBoard board, int arena, int seat = 0)
    {
        if (Instance is { } before) EngineObject.Destroy(before.host.Object);
        var places = StaticDataGetter.GetBattleControllerPrefab(EBattleConnectionType.Local)!;
        // SetUp calls Init, which reads the host and the scene's transforms, so both are handed
        // over first.
        places.Object.AddComponent<BattleHost>().Carry(board);
        places.CopyToBattleController(board);
        board.SetUp(RandomSetup.Open(arena), seat);
        board.Show();
    }

    /// <summary>Lights the player's token and dims the others.</summary>
    public void GiveTurn(int player)
    {
        // Set before the slots are numbered, because CreateStepNumbers asks the model whose turn
        // it is.
        runtimeModel.currentPlayerIndex = player;
        for (var i = 0; i < playerBehaList.Count; i++)
        {
            if (i == player) playerBehaList[i]!.TurnStart();
            else playerBehaList[i]!.TurnEnd();
        }
        CreateStepNumbers();
    }

    /// <summary>As if the battle had given the player these buffs before their token came.</summary>
    public void Possess(int player, params IEnumerable<AbilityBuffBase> buffs)
    {
        var holder = runtimeModel.players[player];
        foreach (var buff in buffs) holder.buffCarrier.AddPlayerPassiveBuff(buff);
        playerBehaList[player]!.RefreshPossessObject();
    }

    /// <summary>Lets something happen, and shows it as a battle would.</summary>
    public void Perform(DisplayActionBase action, Action<DisplayActionBase>? onShown = null)
    {
        // The model changes first, then the handler shows the result. It is looked up by the
        // action's exact class, and a clone does the work, so the table's own handler isn't the
        // one that runs.
        action.ExcuteOutside(runtimeModel);
        handlerTable[action.GetType()].Clone().ExecuteDA(action, this, onShown ?? (static _ => { }));
    }

    /// <summary>Each on its way to another side.</summary>
    public void ShowRides()
    {
        EDirection[] ways = [EDirection.Down, EDirection.Right, EDirection.Up, EDirection.Left];
        foreach (var (place, ride) in Rides.Index())
        {
            var shown = StaticDataGetter.LoadEffectObject(ride)!.GetComponent<RigCaster>()!;
            shown.Transform.SetParent(transPlayers, keepWorldPlace: false);
            // Four to a row with a free column and row between them: place 5 stands at x 2, y 3
            // and faces right.
            var (x, y) = (place % 4 * 2, place / 4 * 2 + 1);
            shown.SetToZarnGamePosition(x, y);
            shown.SetRotationForInit(ways[place % 4]);
            shown.SetLayer(x, y, SortingLayerExtension.SORTINGORDER_EFFECT);
        }
    }

    /// <summary>
    /// Empty, so that an executor brings no input UI onto this board.
    /// </summary>
    protected override void InitInputUI(BattleInputExecutorBase executor) { }

    private void SetUp(BattleSetting setting, int seat)
    {
        // A map with two start points gets two players. The seat must be below this count, as it
        // indexes the list of input types.
        var count = Math.Min(Players.Length, setting.mapData!.startPoints.Count);
        setting.playerInfoList = [.. Players.Take(count).Select(static (player, place) =>
        {
            var info = BattlePlayerInfo.GetFakeData(player.Hero);
            info.playerAccountName = player.Name;
            info.belongRace = place;
            return info;
        })];
        SetData(setting);
        // The base class puts the local player on seat 0, and the swap moves them. Seat 2 of four
        // gives bot, bot, local player, bot. This has to precede Init, whose last step mirrors the
        // board according to the own seat.
        SetInputs("");
        (inputTypes[0], inputTypes[seat]) = (inputTypes[seat], inputTypes[0]);
        Init();

        // Both names stand for one model here, so whatever an action changes is at once what the
        // views read.
        dataModel = runtimeModel = new BattleModel { modelType = EBattleModelType.Runtime };
        runtimeModel.initModel();
        // The map comes before the players, who stand on its slots, and the NPCs come last,
        // because they avoid the players' slots and need owners. The inputs can take their players
        // only after that.
        new InitMapDA(setting.mapData).Execute(runtimeModel);
        new InitPlayerDA(setting.playerInfoList, seed: 1).Execute(runtimeModel);
        PutNpcs();
        foreach (var (index, input) in playerInputs) input.SetData(runtimeModel.players[index], this);
    }

    /// <summary>On every third slot, so that most of the board stays in sight.</summary>
    private void PutNpcs()
    {
        var free = runtimeModel.mapData.Where(slot =>
            slot.SlotEffect is not MapSlotEffect_Portal && !runtimeModel.players.Exists(player => player.currentSlot == slot));
        // Takes the free slots 1, 4, 7 and so on, then counts anew from 0 to pick the NPC. With 20
        // free slots, seven of the NPCs appear.
        foreach (var (place, slot) in free.Where(static (_, place) => place % 3 == 1).Take(Npcs.Length).Index())
        {
            var npc = Npcs[place]();
            // Owners take turns: with four players, place 5 belongs to player 1. The two gods get
            // no owner here.
            if (npc is not (GodWealthNPC or GodDemonNPC)) npc.ownerPlayer = runtimeModel.players[place % runtimeModel.players.Count];
            runtimeModel.AddNewNPC(slot.x, slot.y, npc);
        }
    }

    /// <summary>
    /// Wonders are built before any view is made, since both their own view and that of a linked
    /// slot take the wonder's data. GiveTurn comes last: it needs the tokens to light and the slot
    /// views to number.
    /// </summary>
    private void Show()
    {
        foreach (var (index, sundry) in runtimeModel.mapData.runtimeSundryObjects)
        {
            // Indices 4, 9, 14 and so on stay unbuilt, so that both states can be seen.
            if (sundry is WonderSundry wonder && index % 5 != 4) Build(wonder, index);
            createSundry(sundry);
        }
        foreach (var slot in runtimeModel.mapData) ShowSlot(slot);
        foreach (var slot in runtimeModel.mapData)
        {
            if (slot.slotNPC != null) createNPC(slot.x, slot.y, slot.slotNPC);
        }
        foreach (var player in runtimeModel.players) ShowPlayer(player);
        GiveTurn(0);
    }

    private static void Build(WonderSundry wonder, int index)
    {
        // Index 7 gives wonder type 3, race 1 and level 2; levels run from 1 to 3.
        wonder.SetWonder((EWonderType)(index % 4), null);
        wonder.ownRace = index % 2;
        wonder.level = 1 + index % 3;
    }

    private void ShowSlot(MapGridSlot slot)
    {
        var view = SceneObject.Instantiate(StaticDataGetter.LoadSlotPrefab("MapSlot"), transMapSlots).GetComponent<MapSlotBehavior>()!;
        view.Object.SetLayerRecursively_Morvia((int)LayerIndex.BattleMapSlot);
        view.SetToZarnGamePosition(slot.x, slot.y);
        view.SetData(slot, slot.SlotEffect is MapSlotEffect_Wonder { linkWonderId: var wonder } ? runtimeModel.mapData.GetWonderObject(wonder) : null, false);
        // The first slot of an x makes its column, which GetDisplaySlot later searches by y.
        if (!slotBehaTable.TryGetValue(slot.x, out var column)) slotBehaTable[slot.x] = column = [];
        column[slot.y] = view;
    }

    /// <summary>
    /// Must be called in the order of the model's players, because a token's place in
    /// playerBehaList serves as its player index.
    /// </summary>
    private void ShowPlayer(PlayerBase player)
    {
        var token = SceneObject.Instantiate(StaticDataGetter.LoadCharacterPrefab(player.info.playerDeck.CharacterCardId, "")!, transPlayers)
            .GetComponent<BattleCharacter>()!;
        token.SetToZarnGamePosition(player.currentSlot!.x, player.currentSlot.y);
        token.InitArrowObjects(playerInputs[player.playerIndex].isSelf, player.playerIndex, runtimeModel.players.Count);
        token.SetRotation(player.currentDirection);
        token.SetPlayerData(player);
        token.RefreshPossessObject();
        playerBehaList.Add(token);
    }
}
