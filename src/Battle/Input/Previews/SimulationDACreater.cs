/*
 * Finds a preview maker by the card's runtime type and returns the maker's actions with a closing
 * delay. The makers are created together with the dictionary and reused by later calls, so state
 * kept in one would carry over into the next preview. A card without an entry gets the delay
 * alone.
 */
namespace ZarnGame.Battle;

/// <summary>Knows for which cards there is a preview, and makes it.</summary>
public class SimulationDACreater : Singleton<SimulationDACreater>
{
    /// <summary>Milliseconds between two runs of a preview.</summary>
    private const int Pause = 600;

    /// <summary>The same for vehicles and rides, whose end position takes longer to read.</summary>
    private const int PauseAfterRide = 1000;

    /// <summary>By the card's exact class.</summary>
    private readonly Dictionary<Type, CardSimulationDACreaterBase> _createrDict = new()
    {
        [typeof(BusCard_Helicopter_Blue)] = new BusSimulationDACreater(),
        [typeof(BusCard_Car_Red)] = new BusSimulationDACreater(),
        [typeof(BusCard_Car_Green)] = new BusSimulationDACreater(),
        [typeof(BusCard_Car_Yellow)] = new BusSimulationDACreater(),
        [typeof(AttackRearCard_Front_attack)] = new AttackSimulationDACreater(),
        [typeof(AttackRearCard_Front_attack2)] = new AttackSimulationDACreater(),
        [typeof(AttackRearCard_Front_attack3)] = new AttackSimulationDACreater(),
        [typeof(AttackRearCard_Back_attack)] = new AttackSimulationDACreater(),
        [typeof(AttackRearCard_Back_attack2)] = new AttackSimulationDACreater(),
        [typeof(AttackRearCard_Back_attack3)] = new AttackSimulationDACreater(),
        [typeof(RemoteDiceAndAttackCard)] = new RemoteDiceSimulationDACreater(),
        [typeof(Sorrel_ChCard_Simplize)] = new Sorrel_ChCardSimulationDACreater(),
        [typeof(Tobrick_ChCard_Simplize)] = new PushingRidePreview<Tobrick_ChCard_Simplize>(static () =>
            GameDefinitions.Instance.BrellanCar, isAlerting: false),
        [typeof(Marshalan_ChCard_Simplize)] = new PushingRidePreview<Marshalan_ChCard_Simplize>(static () =>
            GameDefinitions.Instance.BeastRide, isAlerting: true),
        [typeof(LadyVostra_ChCard_Simplize)] = new LadyVostra_ChCardSimulationDACreater(),
        [typeof(QueenOrla_ChCard_Simplize)] = new QueenOrla_ChCardSimulationDACreater(),
        [typeof(SamuraiDorin_ChCard_Simplize)] = new AreaStrikePreview("dorinSlash", isAlerting: false),
        [typeof(Presidor_ChCard_Simplize)] = new AreaStrikePreview("PresidorAxe", isAlerting: true),
        [typeof(Zephine_ChCard_Simplize)] = new Zephine_ChCardSimulationDACreater(),
        [typeof(Corvin_ChCard_Simplize)] = new Corvin_ChCardSimulationDACreator(),
    };

    /// <returns>Nothing in the first lesson; else at least a pause.</returns>
    public List<DisplayActionBase> CreateSimulations(AbstractCardBase card, BattleController controller, UsingCardInput input, IUICardCommand command)
    {
        // Leaves before the delay is added, so the caller gets a truly empty list with no pause in
        // it.
        if (controller.battleSetting.gameMode is EGameMode.FirstTutorial) return [];
        // The type must equal a key: a class derived from a registered card isn't found and gets a
        // new, empty list.
        var actions = _createrDict.TryGetValue(card.GetType(), out var creater) ? creater.CreateSimulations(card, controller, input, command) : [];
        // The delay goes into the very list that the maker returned, so a maker must hand out a
        // new, growable list each time; a shared one would gain a delay with each call. Five
        // actions come back as six. A card without a maker that is neither a bus nor a ride comes
        // back as a single delay of 600.
        actions.Add(new SimulationDelayDA(card is BusCard or RideSkillBase ? PauseAfterRide : Pause));
        return actions;
    }
}
