/*
 * Holds the activity runs by key, indexed by activity type.
 */
namespace ZarnGame.Server;

internal sealed class ActivityRunTable : RecordTable<int, ActivityRun>
{
    public ActivityRunTable() : base("union_activity_runs") => Index("type", static run => (int)run.Record.activityType);
}
