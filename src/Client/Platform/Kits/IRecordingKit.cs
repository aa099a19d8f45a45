namespace ZarnGame.Client;

/// <summary>Records screen and pointer. An implementation brings its own project key.</summary>
public interface IRecordingKit
{
    bool IsRecording { get; }

    void SetUp(int framesPerSecond);

    void StartRecording();

    void StopRecording();

    void SetUserIdentifier(string id, string propertiesJson);

    void SendCustomEvent(string name);
}
