using Morvia.Game.Entity;
using ZarnGame;

// Loads the tables, asks the board and plays whole battles, on one thread, and prints what each costs. Run it in Release.
// With the argument "fingerprints" it prints what happens in the battles instead, to compare before and after a change.
MorviaLogger.m_errorLogger = static _ => { };
GameContent.Install();
if (args is ["fingerprints"])
{
    GameContent.Load();
    Fingerprints.Print();
    return;
}
Measure("all tables", 1, _ =>
{
    GameContext.Current.Tables = GameContent.Compiled.ToTableSet();
    GameExcelManagerLoader.initialExcelManagers();
});
GameContent.Load();

var card = RandomSetup.PlayableCards()[0];
Measure("a row by its id", 1_000_000, _ => BaseCardExcelManager.Instance.GetDataByID(card));

var duel = new RandomSetup(Players: 2);
var board = duel.Make().mapData!;
board.init();
var slots = board.GetAllSlots();
var reach = new DistanceStruct(EDistanceRule.Front, 8);
Measure($"whether a slot is in reach, on {slots.Count}", 1_000_000, i => MapDistanceComputer.isViablePosition(
    board, slots[i % slots.Count].GetCoordinate(), EDirection.Right, reach, slots[0].GetCoordinate()));

BattleModel? middle = null;
RandomBattle.Play(1, duel.Make, battle => middle ??= battle.dataModel.turnCount == 6 ? battle.dataModel.CopyForAI() : null);
Measure("a copy of a battle", 20_000, _ => middle!.CopyForAI());

Measure("a lazy copy of a battle", 200_000, _ => middle!.CopyLazily());

long actions = 0;
Measure("a battle", 10_000, seed => actions += RandomBattle.Play(seed, duel.Make, static _ => { }).dataModel.allPastDA.Count);

AiBench.Run(duel);

// As many runs warm up first. Processor time counts: on a busy machine the clock tells nothing.
static void Measure(string name, int count, Action<int> act)
{
    for (var i = 0; i < count; i++) act(i);
    var bytes = GC.GetAllocatedBytesForCurrentThread();
    var start = Environment.CpuUsage.TotalTime;
    for (var i = 0; i < count; i++) act(i);
    var each = (Environment.CpuUsage.TotalTime - start) / count;
    Console.WriteLine($"{name}: {each.TotalMicroseconds:0.###} µs, {(GC.GetAllocatedBytesForCurrentThread() - bytes) / count} bytes");
}
