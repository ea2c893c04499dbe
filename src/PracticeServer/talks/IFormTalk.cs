namespace Vardeen.PracticeServer.Talks;

/// <summary>A form whose texts matter.</summary>
public interface IFormTalk
{
    void answer(Visitor visitor, string[] texts);
}
