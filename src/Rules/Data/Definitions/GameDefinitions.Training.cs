namespace ZarnGame;

// The training simulator.
public partial class GameDefinitions
{
    public readonly string ML_LEARNER_ADDRESS = "127.0.0.1";
    /// <summary>Seconds in which a learner must connect and answer.</summary>
    public readonly float ML_LEARNER_TIMEOUT = 10;
    /// <summary>The ONNX file of a trained model; none is shipped.</summary>
    public readonly string ML_MODEL_PATH = "";
}
