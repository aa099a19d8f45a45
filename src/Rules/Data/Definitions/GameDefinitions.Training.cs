namespace ZarnGame;

// The training simulator.
public partial class GameDefinitions
{
    public string ML_LEARNER_ADDRESS = "127.0.0.1";
    /// <summary>Seconds in which a learner must connect and answer.</summary>
    public float ML_LEARNER_TIMEOUT = 10;
    /// <summary>The ONNX file of a trained model; none is shipped.</summary>
    public string ML_MODEL_PATH = "";
}
